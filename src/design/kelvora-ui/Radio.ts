/*
 * Binds the shared radio button to this kit's skin, props unchanged.
 */
import type { ChoiceProps } from '../shared/Choice';
import { Radio as SharedRadio } from '../shared/Radio';
import { dress } from './skin';

export type RadioProps = ChoiceProps;

export const Radio = dress<ChoiceProps>(SharedRadio);
