/*
 * Shows the small building blocks: brand marks, flags, avatars, badges, icons, progress bars,
 * dividers and a card. Lists drive the flags, avatars and badges, and the rest is written out with
 * chosen props. It has no state and no handlers, so what it draws depends on its constants and on
 * the list of countries from the localization service.
 */
import { countries } from '@/services/localization/countries';
import { Avatar } from '../kelvora-ui/Avatar';
import { BrandSymbol } from '../kelvora-ui/BrandSymbol';
import { Card } from '../kelvora-ui/Card';
import { CircledIcon } from '../kelvora-ui/CircledIcon';
import { Divider } from '../kelvora-ui/Divider';
import { Flag } from '../kelvora-ui/Flag';
import { Flex } from '../kelvora-ui/Flex';
import { GenericBadge } from '../kelvora-ui/GenericBadge';
import { Checkmark16, Delete16 } from '../kelvora-ui/icons';
import { Logo } from '../kelvora-ui/Logo';
import { NotificationDot } from '../kelvora-ui/NotificationDot';
import { ProgressBar } from '../kelvora-ui/ProgressBar';
import { Stepper } from '../kelvora-ui/Stepper';
import { Text } from '../kelvora-ui/Text';
import { Avatar as ToolkitAvatar } from '../ui-toolkit/Avatar';
import { ProgressBar as ToolkitProgressBar } from '../ui-toolkit/ProgressBar';
import { Specimen } from './Specimen';

/**
 * The names vary in shape: two words, a single word, three words, and digits without a letter. An
 * avatar that derives something from the name has to cope with all of these. Each name is also a
 * key, so a repeated one would clash.
 */
const names = ['Mario Rossi', 'Anna Bianchi', 'Luca', 'Zoe Neri', 'Enzo Di Pietro', 'Olga Verdi', '42'];
/**
 * Mapped twice, first with high and then with low emphasis, giving eight badges. The same keys
 * occur in both maps without a clash, since each map is its own array.
 */
const badges = ['error', 'info', 'neutral', 'warning'] as const;

/**
 * A country added to the localization list appears here as a flag without any change to this
 * component, as long as the entries stay distinct, because each one is the key too.
 */
export function Pieces() {
  // Several examples are edge cases. The white logo gets a dark box because it would vanish on the
  // gallery's white background. One avatar points to an address that holds no picture. One
  // progress bar has a max of 0, where a plain division of 3 by 0 would give Infinity instead of a
  // share.
  return (
    <>
      <Specimen title="Brand">
        <BrandSymbol />
        <BrandSymbol height={32} kind="black" />
        <BrandSymbol height={56} />
        <Logo />
        <Logo kind="mobile" color="black" />
        <Flex background="primaryBlue900" p={16}>
          <Logo color="white" />
        </Flex>
      </Specimen>
      <Specimen title="Flags">
        {countries.map((country) => (
          <Flag key={country} country={country} />
        ))}
      </Specimen>
      <Specimen title="Avatar">
        {names.map((name) => (
          <Avatar key={name} name={name} />
        ))}
        <Avatar name="Broken Picture" image="about:blank" />
        <ToolkitAvatar name="Mario Rossi" size={96} />
      </Specimen>
      <Specimen title="GenericBadge">
        {badges.map((kind) => (
          <GenericBadge key={kind} kind={kind} emphasis="high">
            {kind}
          </GenericBadge>
        ))}
        {badges.map((kind) => (
          <GenericBadge key={kind} kind={kind} emphasis="low">
            {kind}
          </GenericBadge>
        ))}
      </Specimen>
      <Specimen title="CircledIcon, NotificationDot, Stepper">
        <CircledIcon
          icon={Checkmark16}
          size="xs"
          backgroundColorName="demeterGreen100"
          iconColorName="demeterGreen900"
        />
        <CircledIcon icon={Delete16} size="s" backgroundColorName="dangerRed050" iconColorName="dangerRed600" />
        <CircledIcon icon={Delete16} size="l" backgroundColorName="dangerRed050" iconColorName="dangerRed600" />
        <NotificationDot size={8} borderColor="white900" />
        <NotificationDot size={4} borderColor="primaryBlue300" colorName="primaryBlue300" />
        <Stepper current={2} total={5} />
      </Specimen>
      <Specimen title="ProgressBar, Divider" column>
        <ProgressBar value={40} />
        <ProgressBar value={3} max={0} />
        <ToolkitProgressBar value={60} size="extra-large" />
        <Divider />
        <Divider kind="double" />
      </Specimen>
      <Specimen title="Card">
        <Card kind="z1-b1px-grey050">
          <Flex p={16}>
            <Text>Idraulico a Milano</Text>
          </Flex>
        </Card>
      </Specimen>
    </>
  );
}
