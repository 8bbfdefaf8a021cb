/*
 * Draws a top bar whose kind picks a fixed layout of slot widths in up to two groups. `ActionBar`
 * numbers the slots across the groups in order and hands each `Slot` the component of the same
 * number, if there is one. `OneSlotButton` is a ready content for a slot of size 1, with a target
 * just as wide as that slot.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import type { IconComponent, SpeakingIcon } from './icons/createIcons';
import { breakpoints } from './media';
import { Pressable, type PressableProps } from './Pressable';
import type { Skinned } from './skin';
import { useSpokenTexts } from './spokenTexts';

/**
 * In units of 48, so 1 is 48 wide and 3 is 144; 4 is no width but marks the slot that takes the
 * space left over.
 */
type SlotSize = 1 | 3 | 4;

/** The widths of the slots, by group. A bar of one group is a row whose wide slot stands in the middle. */
const layouts = {
  '1:1:1:1:1:1': [
    [1, 1, 1],
    [1, 1, 1],
  ],
  '1:1:1:3': [[1, 1, 1], [3]],
  '3:1:1:1': [[3], [1, 1, 1]],
  '3:3': [[3], [3]],
  '1:4:1:1': [
    [1, 4],
    [1, 1],
  ],
  '1:4:1': [[1, 4, 1]],
  empty: [],
} as const satisfies Readonly<Record<string, readonly (readonly SlotSize[])[]>>;

export type ActionBarKind = keyof typeof layouts;

type SlotName = `Slot${1 | 2 | 3 | 4 | 5 | 6}`;

/**
 * The slots take component types, not elements. A function made anew in each render is a new type
 * to React, which then unmounts the old content and loses its state.
 */
export type ActionBarProps = { kind: ActionBarKind } & { [Name in SlotName]?: ComponentType };

export function Empty() {
  return null;
}

/**
 * A missing component falls back to `Empty`, so the slot keeps its place and its neighbours don't
 * move up. Size 3 may shrink below 144 in a tight row, while size 1 keeps its 48.
 */
function Slot({ size, Content = Empty }: { size: SlotSize; Content?: ComponentType }) {
  return (
    <View style={[styles.slot, size === 4 ? styles.free : { width: size * 48, flexShrink: size === 1 ? 0 : 1 }]}>
      <Content />
    </View>
  );
}

/** The bar at the top of a screen: a row of slots, each drawn by a component without props. */
export function ActionBar({ kind, Slot1, Slot2, Slot3, Slot4, Slot5, Slot6 }: ActionBarProps) {
  const { windowWidth } = useViewportDimensions();
  const groups: readonly (readonly SlotSize[])[] | undefined = layouts[kind];
  // The types rule this out, but a kind from unchecked code can still get here. The kind `empty`
  // passes, as an empty array is truthy.
  if (!groups) throw new Error('Unknow ActionBar kind');
  const contents = [Slot1, Slot2, Slot3, Slot4, Slot5, Slot6];
  // The position of each group's first slot. For `3:1:1:1` it is [0, 1], so the second group draws
  // `Slot2` to `Slot4`. Two entries are enough while no layout has a third group.
  const starts = [0, groups[0]?.length ?? 0];
  return (
    <View style={styles.outer}>
      <View style={[styles.bar, { height: windowWidth >= breakpoints.large ? 64 : 48 }]}>
        {groups.map((sizes, group) => (
          <View key={starts[group]} style={[styles.group, sizes.includes(4) && styles.free]}>
            {sizes.map((size, index) => {
              const position = (starts[group] ?? 0) + index;
              return <Slot key={position} size={size} Content={contents[position]} />;
            })}
          </View>
        ))}
      </View>
    </View>
  );
}

/** An icon that is no control by itself needs words for what it does. */
export type OneSlotButtonProps<ColorName extends string> = {
  onPress?: PressableProps['onPress'];
} & ({ Icon: SpeakingIcon<ColorName>; label?: string } | { Icon: IconComponent<ColorName>; label: string });

/** A round button that fills one slot. */
export function OneSlotButton<ColorName extends string>({
  skin,
  Icon,
  label,
  onPress,
}: OneSlotButtonProps<ColorName> & Skinned<ColorName>) {
  const spoken = useSpokenTexts();
  const { colors, roles } = skin;
  return (
    <Pressable label={label ?? (Icon.spoken ? spoken[Icon.spoken] : '')} onPress={onPress} style={styles.target}>
      {({ pressed }) => (
        <View style={[styles.disc, { backgroundColor: colors[pressed ? roles.rule : roles.transparent] }]}>
          <Icon colorName={roles.text} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  outer: { paddingBottom: 4 },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 12 },
  group: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  slot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  free: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  target: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  disc: { padding: 4, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
});
