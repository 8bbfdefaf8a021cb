/*
 * Draws the buttons, loaders, links and toasts of this UI in titled groups, so that their variants
 * can be compared and tried by hand. The lists at the top drive the repeated parts: `Controls`
 * loops over the button components, the sizes and the functions from `useToasts`, so a new entry
 * in one of them appears without a change to the markup.
 */
import { noop } from '@/services/primitives/noop';
import { AngleIcon } from '../../svg/icons';
import { ButtonWrapper } from '../buttons/ButtonWrapper';
import {
  AlertButton,
  Button,
  DefaultButton,
  OptionalButton,
  PrimaryAltButton,
  PrimaryButton,
  SecondaryAltButton,
  SecondaryButton,
} from '../buttons/buttons';
import { CloseButton } from '../buttons/CloseButton';
import { Row } from '../layout/boxes';
import { NavLink } from '../links/NavLink';
import { DotLoader } from '../loaders/DotLoader';
import { LoaderWrapper } from '../loaders/LoaderWrapper';
import { Spinner } from '../loaders/Spinner';
import { WaveLoader } from '../loaders/WaveLoader';
import { colors } from '../theme/colors';
import { useToasts } from '../toasts/useToasts';
import * as touchables from '../touchables/touchables';
import { Body } from '../typography/texts';
import { TranslatedBody } from '../typography/translatedTexts';
import { Specimen } from './Specimen';

/**
 * The shorthand keys matter: each name becomes the title and the React key of its specimen, and
 * 'SecondaryAltButton' also selects the 'blue900' background. Under another key that button would
 * be drawn without it. The order here is the order on the screen.
 */
const flavoured = {
  PrimaryButton,
  PrimaryAltButton,
  SecondaryButton,
  SecondaryAltButton,
  DefaultButton,
  OptionalButton,
  AlertButton,
};
/**
 * `as const` keeps the literal names; a plain array would widen them to `string`.
 */
const sizes = ['XSMALL', 'SMALL', 'MEDIUM', 'LARGE', 'XLARGE'] as const;
const loaderSizes = ['SMALL', 'MEDIUM', 'LARGE'] as const;
/**
 * Drawn as they stand, without a translation. `before`, `link` and `after` make one sentence with
 * a link in its middle, so `before` ends with a space and `after` begins with one: JSX puts none
 * between the pieces.
 */
const texts = {
  address: 'https://example.org',
  after: ' prima di continuare: questa frase va oltre la fine della riga di un telefono.',
  before: 'Leggi le ',
  disabled: 'Disabled',
  link: 'condizioni',
};
/**
 * For the toast functions with 'Success' in their name, such as `addSuccessToast`; the others get
 * `longToast`. The comparison is case-sensitive.
 */
const toast = { message: 'toasts.phones.change.success.generic' };
const longToast = { message: 'toasts.phones.change.alert.generic' };

export const Controls = () => {
  // Each member of this object becomes a button that calls it with a toast, so the loop below
  // relies on `useToasts` returning nothing but such functions.
  const toasts = useToasts();
  // One element serves many buttons. React elements only describe what to draw, so the same one
  // may stand in several places.
  const label = <TranslatedBody translationId="global.actions.close" />;
  // Among the buttons, only those of the toasts get a handler with an effect; the rest have `noop`
  // or none.
  return (
    <>
      {Object.entries(flavoured).map(([name, Flavoured]) => (
        <Specimen key={name} background={name === 'SecondaryAltButton' ? 'blue900' : undefined} title={name}>
          <Flavoured>{label}</Flavoured>
          <Flavoured disabled>{label}</Flavoured>
          <Flavoured loading>{label}</Flavoured>
        </Specimen>
      ))}
      <Specimen title="Sizes">
        {sizes.map((size) => (
          <PrimaryButton key={size} size={size}>
            <Body>{size}</Body>
          </PrimaryButton>
        ))}
      </Specimen>
      <Specimen column title="A button as wide as its parent, and two in a row">
        <PrimaryButton>{label}</PrimaryButton>
        <Row style={{ gap: 8 }}>
          <ButtonWrapper>
            <SecondaryButton>{label}</SecondaryButton>
          </ButtonWrapper>
          <ButtonWrapper>
            <PrimaryButton>{label}</PrimaryButton>
          </ButtonWrapper>
        </Row>
      </Specimen>
      <Specimen title="Button without a look, touchable, CloseButton">
        <Button onClick={noop}>{label}</Button>
        <touchables.Button label="Indietro" onClick={noop}>
          <AngleIcon fill="blue900" rotate={90} size={24} />
        </touchables.Button>
        <CloseButton color={colors.blue900} onClick={noop} />
      </Specimen>
      <Specimen title="Spinner, DotLoader, WaveLoader">
        <Spinner color={colors.lightBlue900} size={24} />
        {loaderSizes.map((size) => (
          <DotLoader key={size} noPadding size={size} />
        ))}
        {loaderSizes.map((size) => (
          <WaveLoader key={size} size={size} style={{ margin: 12 }} />
        ))}
      </Specimen>
      <Specimen column title="LoaderWrapper">
        <LoaderWrapper>
          <DotLoader />
        </LoaderWrapper>
        <LoaderWrapper />
      </Specimen>
      <Specimen column title="NavLink">
        <NavLink external to={texts.address}>
          <Body accent>{texts.address}</Body>
        </NavLink>
        <NavLink disabled to="/elsewhere">
          <Body accent>{texts.disabled}</Body>
        </NavLink>
        <Body>
          {texts.before}
          <NavLink external isInsideTypography to="foo:bar">
            <Body accent>{texts.link}</Body>
          </NavLink>
          {texts.after}
        </Body>
      </Specimen>
      <Specimen title="Toasts">
        {Object.entries(toasts).map(([name, addToast]) => (
          <DefaultButton key={name} onClick={() => addToast(name.includes('Success') ? toast : longToast)}>
            <Body>{name}</Body>
          </DefaultButton>
        ))}
      </Specimen>
    </>
  );
};
