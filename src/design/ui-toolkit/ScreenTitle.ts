/*
 * The shared screen title, put through `dress` for this kit's skin.
 */
import { type ScreenTitleProps, ScreenTitle as Title } from '../shared/screens';
import { dress } from './skin';

export const ScreenTitle = dress<ScreenTitleProps>(Title);
