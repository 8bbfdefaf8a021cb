import type { History } from '@/services/router/router';
import { dropHash, type PageSheetProps, PageSheet as SharedPageSheet } from '../shared/PageSheet';
import { skin } from './skin';

export { type PageSheetProps, usePageSheetContext } from '../shared/PageSheet';

const goBack = (history: History) => (history.index > 0 ? history.goBack() : dropHash(history));

/** Closing it goes back to where it was opened from. */
export function PageSheet(props: PageSheetProps) {
  return <SharedPageSheet skin={skin} {...props} leave={goBack} />;
}
