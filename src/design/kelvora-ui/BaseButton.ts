/*
 * Passes the shared button through dress, typed for this design system's colour names.
 */
import { type BaseButtonProps, BaseButton as SharedBaseButton } from '../shared/BaseButton';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export const BaseButton = dress<BaseButtonProps<KelvoraColorName>>(SharedBaseButton);
