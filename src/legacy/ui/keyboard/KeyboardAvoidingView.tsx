import type { PropsWithChildren } from 'react';
import { Column } from '../layout/boxes';
import { useCoveringKeyboard } from './useCoveringKeyboard';

/** Ends where the keyboard begins. */
export const KeyboardAvoidingView = ({ children }: PropsWithChildren) => (
  <Column style={{ paddingBottom: useCoveringKeyboard() }}>{children}</Column>
);
