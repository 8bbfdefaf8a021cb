/*
 * Shows a cross as a button that calls `onClick`, in white and 16 wide unless told otherwise.
 */
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { CloseIcon } from '../../svg/icons';
import type { TapHandler } from '../tap/TapHoC';
import { colors } from '../theme/colors';
import { Button } from '../touchables/touchables';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type Props = { color?: string; onClick: TapHandler; size?: number };

/** The cross that closes dialogs and toasts. */
export const CloseButton = DisplayNameHoC('Organisms.Button.CloseButton')(
  ({ color = colors.white, onClick, size = 16 }: Props) => {
    // The button has no text, so this spoken one gives screen readers its name.
    const { close } = useSpokenTexts();
    // `hitSlop` adds 12 on each side: a cross of 16 can be pressed across 40.
    return (
      <Button hitSlop={12} label={close} onClick={onClick} type="button">
        <CloseIcon fill={color} size={size} />
      </Button>
    );
  },
);
