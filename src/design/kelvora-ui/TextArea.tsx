/*
 * Adds a coloured judgement of the text's length to the shared text area.
 */
import { type TextAreaProps as Props, TextArea as SharedTextArea } from '../shared/TextArea';
import { skin } from './skin';
import type { KelvoraColorName } from './tokens';

/** How a text of that length is judged: its background and its border. */
const tints = {
  short: ['notificationOrange050', 'notificationOrange600'],
  medium: ['warningYellow050', 'warningYellow300'],
  long: ['successGreen050', 'successGreen600'],
} as const satisfies Readonly<Record<string, readonly [KelvoraColorName, KelvoraColorName]>>;

export type TextAreaProps = Props<KelvoraColorName> & { feedback?: keyof typeof tints };

/**
 * `feedback` is taken out of the props and becomes a pair of colours. `tint` follows the spread,
 * so it can't be overridden; without feedback it's undefined.
 */
export function TextArea({ feedback, ...props }: TextAreaProps) {
  return <SharedTextArea skin={skin} {...props} tint={feedback && tints[feedback]} />;
}
