/*
 * Draws the icons, payment cards and illustrations in titled groups for a check by eye. Icons and
 * cards come from namespace imports and are looped over, so a component newly exported from either
 * module appears by itself; in return, each export there has to be a component that can be drawn
 * with the props given here. Illustrations are placed one by one, and a new one has to be added by
 * hand.
 */
import * as creditCards from '../../svg/creditCards';
import * as icons from '../../svg/icons';
import { BrokenImageIllustration } from '../../svg/illustrations/BrokenImageIllustration';
import { ErrorCircleIllustration } from '../../svg/illustrations/ErrorCircleIllustration';
import { ErrorIllustration } from '../../svg/illustrations/ErrorIllustration';
import { GreenShieldIllustration } from '../../svg/illustrations/GreenShieldIllustration';
import { NotificationAlertIllustration } from '../../svg/illustrations/NotificationAlertIllustration';
import { NotificationInfoIllustration } from '../../svg/illustrations/NotificationInfoIllustration';
import { PayPalIllustration } from '../../svg/illustrations/PayPalIllustration';
import { QuoteListIllustration } from '../../svg/illustrations/QuoteListIllustration';
import { SettingsEmptyIllustration } from '../../svg/illustrations/SettingsEmptyIllustration';
import { SuccessCircleIllustration } from '../../svg/illustrations/SuccessCircleIllustration';
import { TipSuggestionIllustration } from '../../svg/illustrations/TipSuggestionIllustration';
import { VerifiedIllustration } from '../../svg/illustrations/VerifiedIllustration';
import { colors } from '../theme/colors';
import { Specimen } from './Specimen';

/**
 * `AngleIcon` is kept out of the loop because it is drawn four times, turned by 0, 90, 180 and 270
 * degrees. It also takes the name of a color, where the others are given the value from `colors`.
 */
const { AngleIcon, ...filledIcons } = icons;

/**
 * The Visa card appears twice: at 32 by 32 in the loop, like the other cards, and once more at 96
 * wide and 40 high.
 */
export const Drawings = () => (
  <>
    <Specimen title="Icons">
      {Object.entries(filledIcons).map(([name, Icon]) => (
        <Icon key={name} fill={colors.blue900} size={32} />
      ))}
      {[0, 90, 180, 270].map((rotate) => (
        <AngleIcon key={rotate} fill="lightBlue900" rotate={rotate} size={32} />
      ))}
    </Specimen>
    <Specimen title="Small illustrations">
      <VerifiedIllustration />
      <GreenShieldIllustration />
      <TipSuggestionIllustration />
      <PayPalIllustration />
      <BrokenImageIllustration />
    </Specimen>
    <Specimen background="orange900" title="ErrorCircleIllustration">
      <ErrorCircleIllustration />
    </Specimen>
    <Specimen title="Payment cards">
      {Object.entries(creditCards).map(([name, CreditCard]) => (
        <CreditCard key={name} height={32} width={32} />
      ))}
      <creditCards.VisaCreditCardIllustration height={40} width={96} />
    </Specimen>
    <Specimen title="Illustrations">
      <ErrorIllustration />
      <SettingsEmptyIllustration />
      <QuoteListIllustration />
      <SuccessCircleIllustration />
      <NotificationAlertIllustration />
      <NotificationInfoIllustration />
    </Specimen>
  </>
);
