import { dropHash, type PageSheetProps, PageSheet as SharedPageSheet } from '../shared/PageSheet';
import { skin } from './skin';

export { type PageSheetProps, usePageSheetContext } from '../shared/PageSheet';

/** Closing it keeps the path and the query of the page behind. */
export function PageSheet(props: PageSheetProps) {
  return <SharedPageSheet skin={skin} {...props} leave={dropHash} />;
}
