/*
 * The shared screen header, put through `dress` for this kit's skin.
 */
import { ScreenHeader as Header, type ScreenHeaderProps } from '../shared/screens';
import { dress } from './skin';

export const ScreenHeader = dress<ScreenHeaderProps>(Header);
