import { createElement, type ReactNode } from 'react';
import { UnstyledText } from '@/design/ui-toolkit/UnstyledText';
import { fillMessage, type Message } from './fillMessage';
import { useTexts } from './TextsContext';

/** Draws a message in the style of the text around it. Its values may be elements. */
export const FormattedMessage = (message: Message<ReactNode>) =>
  createElement(UnstyledText, null, ...fillMessage(useTexts(), message));
