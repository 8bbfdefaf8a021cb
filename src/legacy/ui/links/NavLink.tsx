import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { links } from '@/device/links';
import { noop } from '@/services/primitives/noop';
import { useHistory } from '@/services/router/router';
import { disabled as linkStyle } from '../theme/disabled';
import { useToasts } from '../toasts/useToasts';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

type Drawn = {
  children: ReactNode;
  disabled?: boolean;
  /** Lets the link flow with the text that it stands in. */
  isInsideTypography?: boolean;
  /** For screen readers, where the link shows no text. */
  label?: string;
  style?: StyleProp<TextStyle & ViewStyle>;
};

const LinkView = ({
  children,
  disabled,
  isInsideTypography,
  label,
  onPress,
  style,
}: Drawn & { onPress: () => void }) =>
  isInsideTypography ? (
    <Text
      aria-disabled={disabled}
      aria-label={label}
      onPress={disabled ? undefined : onPress}
      role="link"
      style={[linkStyle({ disabled }), style]}
    >
      {children}
    </Text>
  ) : (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[linkStyle({ disabled }), style]}
    >
      {children}
    </TouchableOpacity>
  );

const Anchor = ({ replace = false, to, ...drawn }: Drawn & { replace?: boolean; to: string }) => {
  const history = useHistory();
  return <LinkView {...drawn} onPress={() => (replace ? history.replace(to) : history.push(to))} />;
};

const ExternalLink = ({ href, onClick, ...drawn }: Drawn & { href: string; onClick: () => void }) => {
  const { addAlertToast } = useToasts();
  const open = async () => {
    try {
      if (await links.canOpen(href)) await links.open(href);
      else await addAlertToast({ message: 'global.errors.cannotOpenURL', replacements: { href } });
    } catch {
      // Not even the device knows whether it opens the address.
    }
  };
  return <LinkView {...drawn} onPress={onClick === noop ? open : () => onClick()} />;
};

type Props = Drawn & {
  /** The address lies outside of the app. */
  external?: boolean;
  /** Of external links, which then open nothing. */
  onClick?: () => void;
  /** Of links within the app: takes the place of the current screen in the history. */
  replace?: boolean;
  to: string;
};

/** A link to a path of the app or, with `external`, to any other address. */
export const NavLink = DisplayNameHoC('Atoms.NavLink')(({ external, onClick = noop, replace, to, ...drawn }: Props) =>
  external ? <ExternalLink {...drawn} href={to} onClick={onClick} /> : <Anchor {...drawn} replace={replace} to={to} />,
);
