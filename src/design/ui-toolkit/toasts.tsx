/*
 * Describes a toast: its id, what it says, its type and how long it stays.
 */
import { createContext, type PropsWithChildren, type ReactNode, use } from 'react';
import { useToastList } from '../shared/useToastList';

export type Toast = {
  id: string;
  message: ReactNode;
  type: 'alert' | 'info' | 'success' | 'warning';
  /** Milliseconds on the screen. */
  timeout: number;
};
