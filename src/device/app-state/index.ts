import { AppState as Native } from 'react-native';
import type { AppState, AppStateName } from './types';

/** A state that the system can't name yet is one in front: the app is just starting. */
const nameOf = (state: string | null | undefined): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppState = {
  current: () => nameOf(Native.currentState),
  listen: (onChange) => {
    const subscription = Native.addEventListener('change', (state) => onChange(nameOf(state)));
    return () => subscription.remove();
  },
};
