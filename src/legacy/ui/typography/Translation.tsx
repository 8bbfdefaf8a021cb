import { UnstyledText } from '@/design/ui-toolkit/UnstyledText';
import { TranslationHoC } from './TranslationHoC';

const Text = TranslationHoC()(({ translation }) => <UnstyledText>{translation}</UnstyledText>);

type Props = { id: string; values?: Readonly<Record<string, unknown>> };

/** A text of the table that takes the style of the text around it. */
export const Translation = ({ id, values }: Props) => <Text translationId={id} translationValues={values} />;
