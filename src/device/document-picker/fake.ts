import { type Fake, operation, settable } from '../../testing/fakes';
import type { DocumentPicker, PickedDocument } from './types';

/** `documents` is what the user picks; null leaves the browser. */
export const documentPickerFake = settable(() => ({ documents: null as PickedDocument[] | null }));

export const documentPicker: Fake<DocumentPicker> = {
  pick: operation(async (_options: { types: readonly string[]; multiple: boolean }) => documentPickerFake.documents),
};
