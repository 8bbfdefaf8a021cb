/*
 * Draws the entries of a side menu, which a screen picks from `Sidebar` and places itself. Most of
 * them end in `Item`, a tab with an icon and a label; the ones that show an amount of credits
 * first pass through `CreditsItem`, which puts the amount into the translated text. `Settings`
 * draws a tab of its own with an avatar, and `NoCredits` a button. Nothing is kept here:
 * selection, notification and presses come from the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCreditsInCents } from '@/services/localization/formatCreditsInCents';
import { Avatar } from './Avatar';
import { Button } from './Button';
import { Credits16, type IconComponent, Upload16 } from './icons';
import { NotificationDot } from './NotificationDot';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { colors, type KelvoraColorName } from './tokens';
import { useTranslation } from './translations';

type Pressed = { onPress: () => void; selected: boolean };
/**
 * `notification` may be left out, and then counts as false where the dot is drawn.
 */
type Notified = Pressed & { notification?: boolean };

/**
 * Being pressed wins over being selected, so a selected entry still reacts to a finger.
 */
const backgroundOf = (isPressed: boolean, isSelected: boolean) =>
  colors[isPressed ? 'grey025' : isSelected ? 'grey050' : 'white900'];

/** A dot beyond the top right corner of what it is drawn over. */
function Dotted({ notification, beyond, children }: { notification: boolean; beyond: number; children: ReactNode }) {
  // The dot is positioned absolutely and takes no room, so the entry doesn't shift when it comes
  // or goes. With `beyond` 6 it stands 6 past the top and right edges.
  return (
    <View>
      {children}
      {notification && (
        <View style={[styles.dot, { top: -beyond, right: -beyond }]}>
          <NotificationDot size={8} borderColor="white900" />
        </View>
      )}
    </View>
  );
}

type ItemProps = Notified & { Icon: IconComponent; label: string; colorName?: KelvoraColorName };

/**
 * `colorName` colours the icon and the label alike, so the two can't drift apart.
 */
function Item({ Icon, label, colorName = 'grey600', notification = false, onPress, selected }: ItemProps) {
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      labelledByText
      onPress={onPress}
      style={({ pressed }) => [styles.item, { backgroundColor: backgroundOf(pressed, selected) }]}
    >
      <Dotted notification={notification} beyond={6}>
        <Icon colorName={colorName} />
      </Dotted>
      <Text kind="bodySMedium" colorName={colorName} ellipsis style={styles.label}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Leaves `colorName` out of its props, so these entries keep the default grey.
 */
function MainMenu(props: Omit<ItemProps, 'colorName'>) {
  return <Item {...props} />;
}

/** The number goes into the text as a text: 0 would leave the place for it standing. */
function CreditsItem({ credits, ...item }: Omit<ItemProps, 'Icon' | 'label'> & { credits: string }) {
  // Callers have to format `credits` beforehand, as the text takes it as it is.
  const label = useTranslation({ id: 'sidebar.credits', values: { credits } });
  return <Item {...item} Icon={Credits16} label={label} />;
}

/**
 * For credits counted in whole numbers: 12 becomes "12".
 */
function WithCredits({ credits, ...item }: Notified & { credits: number }) {
  return <CreditsItem {...item} credits={`${credits}`} />;
}

function WithCreditsInCents({ creditsInCents, ...item }: Notified & { creditsInCents: number }) {
  return <CreditsItem {...item} credits={formatCreditsInCents({ creditsInCents })} />;
}

/**
 * The fixed props come after the spread, so they win over anything in `item`: no dot, and orange
 * instead of grey.
 */
function OutOfCredits(item: Pressed) {
  return <CreditsItem {...item} credits="0" notification={false} colorName="notificationOrange600" />;
}

/**
 * Zero goes through the formatter too, so it's written like every other amount in cents.
 */
function OutOfCreditsInCents(item: Pressed) {
  const credits = formatCreditsInCents({ creditsInCents: 0 });
  return <CreditsItem {...item} credits={credits} notification={false} colorName="notificationOrange600" />;
}

/**
 * Shows a text without an amount. The hook call inside the JSX runs on every render, as hooks
 * must.
 */
function Flat(item: Notified) {
  return <Item {...item} Icon={Credits16} label={useTranslation({ id: 'sidebar.credits.flat' })} />;
}

/**
 * Takes only `onPress`, since a button has no selected state to show.
 */
function NoCredits({ onPress }: Pick<Pressed, 'onPress'>) {
  return (
    <View style={styles.button}>
      <Button kind="primary" shape="squared" iconLeft={Upload16} onPress={onPress}>
        {useTranslation({ id: 'sidebar.noCredits' })}
      </Button>
    </View>
  );
}

type SettingsProps = Notified & { activityName: string; image?: string | null };

/**
 * Its own layout rather than `Item`, because two lines of text stand beside the avatar. The dot
 * sits closer here, 2 beyond the corner instead of 6.
 */
function Settings({ activityName, image, notification = false, onPress, selected }: SettingsProps) {
  const text = useTranslation({ id: 'sidebar.settings' });
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      labelledByText
      onPress={onPress}
      style={({ pressed }) => [styles.settings, { backgroundColor: backgroundOf(pressed, selected) }]}
    >
      <Dotted notification={notification} beyond={2}>
        <Avatar size="xs" image={image} name={activityName} />
      </Dotted>
      <View style={styles.names}>
        <Text kind="bodyXS" ellipsis>
          {activityName}
        </Text>
        <Text kind="bodyXSMedium">{text}</Text>
      </View>
    </Pressable>
  );
}

/**
 * Gives `Object.assign` a function to hang the entries on; rendered by itself, `Sidebar` draws
 * nothing.
 */
const Nothing = () => null;

/** The entries of the menu at the side of wide windows. */
export const Sidebar = Object.assign(Nothing, {
  MainMenu,
  WithCredits,
  WithCreditsInCents,
  OutOfCredits,
  OutOfCreditsInCents,
  Flat,
  NoCredits,
  Settings,
});

/**
 * `flexShrink` on `label` and `flex` on `names` let long texts give way and end in an ellipsis
 * instead of pushing past the fixed width.
 */
const styles = StyleSheet.create({
  item: {
    width: 216,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 24,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  label: { flexShrink: 1, marginLeft: 12 },
  dot: { position: 'absolute' },
  button: { width: 216 },
  settings: { width: 208, flexDirection: 'row', borderRadius: 4, padding: 12 },
  names: { flex: 1, justifyContent: 'center', marginLeft: 8 },
});
