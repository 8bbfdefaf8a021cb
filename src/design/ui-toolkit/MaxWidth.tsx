/*
 * Two layout boxes that stop growing at 600 and 800. The width comes after the caller's props, so
 * they can't change it.
 */
import type { FlexProps } from '../shared/Flex';
import { MaxWidth } from '../shared/MaxWidth';
import { skin } from './skin';
import type { UiToolkitColorName } from './tokens';

type Props = FlexProps<UiToolkitColorName>;

export function MaxWidth600px(props: Props) {
  return <MaxWidth skin={skin} {...props} maxWidth={600} />;
}

export function MaxWidth800px(props: Props) {
  return <MaxWidth skin={skin} {...props} maxWidth={800} />;
}
