/*
 * Builds the button families from one base button. `inFlavour` ties a set of colours to
 * `BaseDumbButton`, and `variantsOf` wraps the result for plain taps and for taps with the router.
 * It all runs once when the module loads, so the components keep their identity between renders.
 */
import { cloneElement } from 'react';
import { TapHoC, type Tappable } from '../tap/TapHoC';
import { TapWithRouterHoC } from '../tap/TapWithRouterHoC';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { type BaseButtonProps, BaseDumbButton } from './BaseDumbButton';
import { type FlavourName, flavours } from './flavours';

/**
 * The same for filled and outlined flavours, so that changing the flavour doesn't change the size.
 */
const border = { borderWidth: 2 };

type FlavouredProps = Omit<BaseButtonProps, 'flavour' | 'style'>;

const inFlavour = (name: FlavourName) => {
  // `label` concerns the text and is split off; the rest are the colours of the box and its
  // spinner.
  const { label, ...flavour } = flavours[name];
  // Later spreads win: first the centring, then the flavour's label style, then the child's own
  // props. `Primary` with a child coloured red therefore gives red, bold, centred text.
  const FlavouredButton = ({ children, ...props }: FlavouredProps & Tappable) => (
    <BaseDumbButton {...props} flavour={flavour} style={border}>
      {cloneElement(children, { align: 'center', ...label, ...children.props })}
    </BaseDumbButton>
  );
  return FlavouredButton;
};

/** A tap calls back; in the form `…WithRouter` it may lead somewhere; in the form `…DumbButton` it isn't even tracked. */
const variantsOf = (name: FlavourName) => {
  // One component serves all three variants, so they differ in how a tap is handled, not in looks.
  const Dumb = inFlavour(name);
  return [DisplayNameHoC(`${name}Button`)(TapHoC(Dumb)), TapWithRouterHoC(Dumb), Dumb] as const;
};

/** Without colours of its own, for icons and for looks of a screen's own. */
export const Button = DisplayNameHoC('BaseButton')(TapHoC(BaseDumbButton));
export const ButtonWithRouter = TapWithRouterHoC(BaseDumbButton);
export const DumbButton = BaseDumbButton;

/**
 * Names are taken by position, so they must follow the order of the tuple: plain tap, router,
 * dumb.
 */
export const [AlertButton, AlertButtonWithRouter, AlertDumbButton] = variantsOf('Alert');
export const [DefaultButton, DefaultButtonWithRouter, DefaultDumbButton] = variantsOf('Default');
export const [OptionalButton, OptionalButtonWithRouter, OptionalDumbButton] = variantsOf('Optional');
export const [PrimaryButton, PrimaryButtonWithRouter, PrimaryDumbButton] = variantsOf('Primary');
export const [PrimaryAltButton, PrimaryAltButtonWithRouter, PrimaryAltDumbButton] = variantsOf('PrimaryAlt');
export const [SecondaryButton, SecondaryButtonWithRouter, SecondaryDumbButton] = variantsOf('Secondary');
export const [SecondaryAltButton, SecondaryAltButtonWithRouter, SecondaryAltDumbButton] = variantsOf('SecondaryAlt');
