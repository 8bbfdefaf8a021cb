/*
 * Draws one of the two tabs that move a carousel by a slide. The direction decides its side, the
 * turn of the icon and the label that is read aloud, while the click is left to the carousel.
 */
import { StyleSheet } from 'react-native';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { AngleIcon } from '../../svg/icons';
import { Column } from '../layout/boxes';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';
import { Button } from '../touchables/touchables';

type Props = {
  /** Puts the arrow at half the height of the slides. */
  centered: boolean;
  disabled: boolean;
  onClick: () => void;
  /**
   * Also the key of the spoken label, so another direction would need a text of its own.
   */
  towards: 'next' | 'previous';
};

/**
 * Used for the tab's height and for centring: `top: '50%'` puts its upper edge at the middle, and
 * the margin of -36 then lifts it by half its height.
 */
const HEIGHT = 72;

/** A tab at the edge of the carousel. */
export const Arrow = ({ centered, disabled, onClick, towards }: Props) => {
  const spoken = useSpokenTexts();
  const isNext = towards === 'next';
  return (
    <Column
      grow={0}
      style={[
        styles.place,
        isNext ? styles.right : styles.left,
        centered ? { marginTop: -HEIGHT / 2, top: '50%' } : { top: 80 },
      ]}
    >
      <Button disabled={disabled} label={spoken[towards]} onClick={onClick}>
        <Column align="center" grow={0} justify="center" style={styles.card}>
          <AngleIcon fill="lightBlue900" rotate={isNext ? 270 : 90} size={24} />
        </Column>
      </Button>
    </Column>
  );
};

/**
 * The absolute place lets the tab lie over the slides without taking width from them, 4 pixels
 * past the edge. `zIndex` keeps it on top even where it is drawn before them.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: radius,
    boxShadow: '0.5px 0.5px 2px rgba(39, 73, 100, 0.1)',
    height: HEIGHT,
    width: 24,
  },
  left: { left: -4 },
  place: { position: 'absolute', zIndex: 1 },
  right: { right: -4 },
});
