import type { ChoiceProps } from '../shared/ChoiceRow';
import { Radio as SharedRadio } from '../shared/Radio';
import { dress } from './skin';

export type RadioProps = ChoiceProps;

export const Radio = dress<ChoiceProps>(SharedRadio);
