/*
 * Reports the typefaces as loaded without loading any.
 */
import { type Fake, operation } from '../../testing/fakes';
import type { Fonts } from './types';

export const fonts: Fake<Fonts> = { load: operation(async () => undefined) };
