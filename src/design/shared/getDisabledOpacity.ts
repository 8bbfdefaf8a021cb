/**
 * Dims what is disabled. Both styles are constants, so their identity stays the same between
 * renders.
 */
const dimmed = { opacity: 0.6 };
const plain = {};

export const getDisabledOpacity = ({ disabled }: { disabled?: boolean }): { opacity?: number } =>
  disabled ? dimmed : plain;
