/*
 * Binds the shared star to this folder's skin through `dress`.
 */
import { Star as SharedStar, type StarProps } from '../shared/Star';
import { dress } from './skin';

export const Star = dress<StarProps>(SharedStar);
