/** Milliseconds. */
export const transitions = { INSTANT: 0, FAST: 100, MEDIUM: 300, SLOW: 500 } as const;

export const easing = 'cubic-bezier(0.23, 1, 0.32, 1)';

type Transition = { properties: readonly string[]; duration: number; delay?: number };

/** Styles change at once on a phone. */
export const transition = (_transition: Transition) => ({});
