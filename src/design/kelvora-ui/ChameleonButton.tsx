import { BaseButton, type BaseButtonProps } from '../shared/BaseButton';
import { skin } from './skin';
import type { KelvoraColorName } from './tokens';

/** For coloured surfaces: its states are the surface shining through. */
export function ChameleonButton(props: BaseButtonProps<KelvoraColorName>) {
  return <BaseButton skin={skin} {...props} disabledBackgroundOpacity={0.5} hoverBackgroundOpacity={0.9} />;
}
