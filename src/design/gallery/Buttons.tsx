/*
 * Lays out the buttons, links and loaders of both kits in their variants. The lists of kinds and
 * sizes drive the repeated specimens, while the rarer components are written out by hand. It holds
 * no state: the links get a handler that does nothing, and the buttons get none, so the page shows
 * appearance rather than behaviour.
 */
import { noop } from '@/services/primitives/noop';
import { BrandSymbolLoader } from '../kelvora-ui/BrandSymbolLoader';
import { Button } from '../kelvora-ui/Button';
import { ChameleonButton } from '../kelvora-ui/ChameleonButton';
import { DotLoader } from '../kelvora-ui/DotLoader';
import { ArrowRight16, Cancel24, Inbox16 } from '../kelvora-ui/icons';
import { Link } from '../kelvora-ui/Link';
import { LoginButton } from '../kelvora-ui/LoginButton';
import { Button as ToolkitButton } from '../ui-toolkit/Button';
import { DotLoader as ToolkitDotLoader } from '../ui-toolkit/DotLoader';
import { Link as ToolkitLink } from '../ui-toolkit/Link';
import { Specimen } from './Specimen';

/**
 * Each kind gets its own specimen of five buttons: plain, squared with two icons, loading,
 * disabled, and one with an icon and a label but no children. Six kinds therefore draw 30 buttons,
 * and a new entry adds five more.
 */
const kinds = ['primary', 'secondary', 'tertiary', 'destructive', 'minimal-neutral', 'minimal-destructive'] as const;
/**
 * The toolkit has its own list because its names differ: it uses minimal where the other kit
 * splits that into two kinds. Four kinds with three buttons each give 12.
 */
const toolkitKinds = ['primary', 'tertiary', 'destructive', 'minimal'] as const;
/**
 * Sizes are drawn with the primary kind alone, so they are not multiplied by the kinds; the size
 * is also the caption.
 */
const sizes = ['large', 'medium', 'small', 'extra-small'] as const;

const texts = {
  go: 'Continua',
  withIcons: 'Con icone',
  position: 'Usa la mia posizione',
  more: 'Scopri di più',
  cancel: 'Annulla',
};

export function Buttons() {
  // Both lists of kinds contain names such as primary and use them as keys. That does not clash,
  // because React compares keys within one mapped array and the two maps are separate children of
  // the fragment.
  return (
    <>
      {kinds.map((kind) => (
        <Specimen key={kind} title={`Button ${kind}`}>
          <Button kind={kind}>{texts.go}</Button>
          <Button kind={kind} shape="squared" iconLeft={Inbox16} iconRight={ArrowRight16}>
            {texts.withIcons}
          </Button>
          <Button kind={kind} loading>
            {texts.go}
          </Button>
          <Button kind={kind} disabled>
            {texts.go}
          </Button>
          <Button kind={kind} iconLeft={Cancel24} label="Chiudi" />
        </Specimen>
      ))}
      <Specimen title="Sizes">
        {sizes.map((size) => (
          <Button key={size} kind="primary" size={size}>
            {size}
          </Button>
        ))}
      </Specimen>
      <Specimen title="ChameleonButton">
        <ChameleonButton background="demeterGreen900" textColor="white900">
          {texts.go}
        </ChameleonButton>
        <ChameleonButton background="demeterGreen900" textColor="white900" disabled>
          {texts.go}
        </ChameleonButton>
      </Specimen>
      <Specimen title="LoginButton">
        <LoginButton kind="email" />
        <LoginButton kind="facebook" />
        <LoginButton kind="google" />
        <LoginButton kind="google" loading />
      </Specimen>
      <Specimen title="Loaders">
        <DotLoader />
        <DotLoader size={6} colorName="black900" />
        <ToolkitDotLoader />
        <BrandSymbolLoader />
      </Specimen>
      <Specimen title="Link">
        <Link onPress={noop}>{texts.position}</Link>
        <Link onPress={noop} appendIcon kind="bodyS">
          {texts.more}
        </Link>
        <Link onPress={noop} prependIcon appendIcon icon={Cancel24} lgKind="headingXS">
          {texts.cancel}
        </Link>
        <ToolkitLink onPress={noop} appendIcon>
          {texts.more}
        </ToolkitLink>
      </Specimen>
      {toolkitKinds.map((kind) => (
        <Specimen key={kind} title={`Toolkit button ${kind}`}>
          <ToolkitButton kind={kind}>{texts.go}</ToolkitButton>
          <ToolkitButton kind={kind} shape="squared" size="small" loading>
            {texts.go}
          </ToolkitButton>
          <ToolkitButton kind={kind} disabled>
            {texts.go}
          </ToolkitButton>
        </Specimen>
      ))}
    </>
  );
}
