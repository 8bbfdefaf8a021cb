import type { PropsWithChildren } from 'react';
import { type Fake, operation, settable } from '../../testing/fakes';
import type { ActionSheet } from './types';

/** `answer` is the label that the user chooses; null leaves the list. */
export const actionSheetFake = settable(() => ({ answer: null as string | null }));

/** Records what was shown. */
export const showActionSheet = operation(
  async ({ labels, cancelIndex }: { title?: string; labels: readonly string[]; cancelIndex: number }) => {
    const index = actionSheetFake.answer === null ? -1 : labels.indexOf(actionSheetFake.answer);
    return index < 0 ? cancelIndex : index;
  },
);

export const actionSheet: Fake<ActionSheet> = {
  Provider: operation(({ children }: PropsWithChildren) => children),
  useShow: operation(() => showActionSheet),
};
