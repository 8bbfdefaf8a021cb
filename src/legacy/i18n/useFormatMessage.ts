import { useCallback } from 'react';
import { fillMessage, type Message } from './fillMessage';
import { useTexts } from './TextsContext';

export type TextValue = string | number | null | undefined;

/** Gives the function that writes a message. It stays the same as long as the texts do. */
export const useFormatMessage = () => {
  const texts = useTexts();
  return useCallback((message: Message<TextValue>): string => fillMessage(texts, message).join(''), [texts]);
};
