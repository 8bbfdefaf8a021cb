import type { SwitchProps } from 'react-native';

/** For the switch of an option: to screen readers and the tab key the whole row is the switch. */
export const ownSwitch: SwitchProps = { importantForAccessibility: 'no' };
