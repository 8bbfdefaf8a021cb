/*
 * The shared checkbox, put through `dress` for this kit's skin.
 */
import { Checkbox as SharedCheckbox } from '../shared/Checkbox';
import type { ChoiceProps } from '../shared/Choice';
import { dress } from './skin';

export type CheckboxProps = ChoiceProps;

export const Checkbox = dress<ChoiceProps>(SharedCheckbox);
