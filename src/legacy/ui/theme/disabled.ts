export const opacity = 0.6;
export const disabledButtonOpacity = 0.45;

const dimmed = { opacity };

/** How everything but a button shows that it can't be used. */
export const disabled = (props: { disabled?: boolean }) => (props.disabled ? dimmed : undefined);
