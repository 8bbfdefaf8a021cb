/*
 * Puts together the top bar from the shared one and a set of slot fillers that carry this design
 * system's fonts, logo and insets. The fillers hang on the bar itself, so a screen writes
 * ActionBar.ThreeSlotsLogo and the like. Object.assign writes to its first argument, which is why
 * that is a new arrow function: the shared bar stays without these members.
 */
import { StyleSheet } from 'react-native';
import {
  type ActionBarProps,
  Empty,
  OneSlotButton,
  type OneSlotButtonProps,
  ActionBar as SharedBar,
} from '../shared/ActionBar';
import { Avatar } from './Avatar';
import { BrandSymbol } from './BrandSymbol';
import { Flex } from './Flex';
import { Back16 } from './icons';
import { Link, type LinkProps } from './Link';
import { Logo } from './Logo';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';
import { Stepper, type StepperProps } from './Stepper';
import { dress } from './skin';
import { Text } from './Text';
import type { KelvoraColorName } from './tokens';

function OneSlotBrandSymbol() {
  return (
    <Flex grow={1} shrink={1} pl={12}>
      <BrandSymbol height={32} kind="black" />
    </Flex>
  );
}

function ThreeSlotsLink({ text, ...link }: Omit<LinkProps, 'children'> & { text: string }) {
  // The fixed props come after the spread, so a caller can't replace the kind or the back icon.
  return (
    <Flex grow={1} shrink={1} align="flex-start" pl={12} pr={8}>
      <Link {...link} kind="bodyS" prependIcon icon={Back16}>
        {text}
      </Link>
    </Flex>
  );
}

function ThreeSlotsLogo() {
  return (
    <Flex grow={1} shrink={1} align="flex-start" pl={12}>
      <Logo />
    </Flex>
  );
}

/**
 * The side that lies at the edge of the bar gets 12, a side facing another slot gets 8. A stepper
 * at flex-start therefore has 12 on its left and 8 on its right.
 */
const stepperInsets = {
  center: { pl: 8, pr: 8 },
  'flex-end': { pl: 8, pr: 12 },
  'flex-start': { pl: 12, pr: 8 },
} as const;

/**
 * One align value picks both the alignment and the matching insets, so the two can't drift apart.
 * It is taken out before the rest goes to Stepper.
 */
function SlotsStepper({ align, ...stepper }: StepperProps & { align: keyof typeof stepperInsets }) {
  return (
    <Flex grow={1} shrink={1} align={align} {...stepperInsets[align]}>
      <Stepper {...stepper} />
    </Flex>
  );
}

function FourSlotsConsumerInfo({ image, name, tag }: { image?: string; name: string; tag: string }) {
  return (
    <Flex direction="row" align="flex-start" grow={1} shrink={1} pr={8}>
      <Avatar size="xs" image={image} name={name} />
      <Flex grow={1} shrink={1} pl={8}>
        <Text kind="bodySMedium" ellipsis>
          {name}
        </Text>
        <Text kind="bodyS" colorName="grey300" ellipsis style={styles.tag}>
          {tag}
        </Text>
      </Flex>
    </Flex>
  );
}

function FourSlotsProgressBar(props: ProgressBarProps) {
  return (
    <Flex px={16} style={styles.progress}>
      <ProgressBar {...props} size="medium" />
    </Flex>
  );
}

/** The bar at the top of a screen. Its members are made to fill its slots. */
export const ActionBar = Object.assign((props: ActionBarProps) => SharedBar(props), {
  Empty,
  OneSlotBrandSymbol,
  OneSlotButton: dress<OneSlotButtonProps<KelvoraColorName>>(OneSlotButton),
  ThreeSlotsLink,
  ThreeSlotsLogo,
  ThreeSlotsStepper: SlotsStepper,
  FourSlotsStepper: SlotsStepper,
  FourSlotsConsumerInfo,
  FourSlotsProgressBar,
});

/**
 * The negative margin draws the tag closer to the name above it. The progress bar is 192 wide but
 * gives way in a narrower slot.
 */
const styles = StyleSheet.create({ tag: { marginTop: -6 }, progress: { width: 192, maxWidth: '100%' } });
