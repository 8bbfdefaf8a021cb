/*
 * Hides the web switch from screen readers and takes it out of the tab order.
 */
import type { SwitchProps } from 'react-native';

const leaveTabOrder = (input: HTMLElement | null) => input?.setAttribute('tabindex', '-1');

export const ownSwitch = { 'aria-hidden': true, ref: leaveTabOrder } as unknown as SwitchProps;
