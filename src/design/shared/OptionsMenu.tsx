/*
 * Shows a list of options in a card, or a loading row while they are awaited. The list is limited
 * to the height of a number of rows and scrolls beyond that. Layout and scroll events feed
 * `useScrollTo`, which remembers where the rows are and what part is visible, and moves the list
 * when `focusedOption` changes. Labels serve as React keys and as keys of those positions, so they
 * must be unique within a list.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { type ScrollView as PlatformScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { DotLoader } from './DotLoader';
import { Pressable } from './Pressable';
import { keepsFocus, lightShadow, skippedByTab } from './platformStyles';
import { ScrollView } from './ScrollView';
import type { Skin, Skinned } from './skin';
import { Text, type TextProps } from './Text';

/** Its label also tells an option from the others of its list. */
export type Labelled = { label: string };

export type OptionsMenuProps<Option extends Labelled, ColorName extends string> = {
  options?: readonly Option[];
  loading?: boolean;
  title?: string;
  /**
   * Limits the height, not the number of options: the others are reached by scrolling.
   */
  maxOptionsVisible?: number;
  /** Where there is less room than for so many options. */
  maxHeight?: number;
  onOptionSelected: (option: Option) => void;
  renderOptionLabel?: (option: Option, text: TextProps<ColorName>) => ReactNode;
  /** Scrolled into view. */
  focusedOption?: Option;
  /** Goes away with the focus of a field. */
  belongsToField?: boolean;
};

/**
 * Fixed figures, not measurements: a label that wraps makes its row taller, and fewer rows then
 * fit. Five visible options with a title give 57 * 5 + 8 + 54 = 347, without one 293.
 */
const titleHeight = 54;
const rowHeight = 57;

/** An empty list needs no limit. */
export const menuHeightOf = (options: number, maxOptionsVisible: number, hasTitle: boolean): number | undefined =>
  options === 0 ? undefined : rowHeight * maxOptionsVisible + 8 + (hasTitle ? titleHeight : 0);

export const cardStyleOf = <ColorName extends string>({ colors, roles }: Skin<ColorName>): ViewStyle => ({
  backgroundColor: colors[roles.surface],
  borderColor: colors[roles.rule],
  borderWidth: 1,
  borderRadius: 8,
  ...lightShadow(colors[roles.secondaryText]),
});

/**
 * Stands in the card in place of the list, with padding of its own.
 */
export function LoadingRow<ColorName extends string>({ skin }: Skinned<ColorName>) {
  return (
    <View style={styles.loading}>
      <DotLoader skin={skin} colorName={skin.roles.accent} size={6} />
    </View>
  );
}

/** The card with the options of a select, or the suggestions of a field. */
export function OptionsMenu<Option extends Labelled, ColorName extends string>({
  skin,
  options,
  loading = false,
  title,
  maxOptionsVisible = 5,
  maxHeight = Number.POSITIVE_INFINITY,
  onOptionSelected,
  renderOptionLabel = ({ label }, text) => (
    <Text {...text} skin={skin}>
      {label}
    </Text>
  ),
  focusedOption,
  belongsToField = false,
}: OptionsMenuProps<Option, ColorName> & Skinned<ColorName>) {
  // Hooks must run on every render, so this stays above the early return.
  const { scroll, onScroll, onListLayout, onRowLayout } = useScrollTo(focusedOption?.label);
  // No options at all means no card, but an empty array still gives one, with the title if there
  // is any.
  if (!loading && !options) return null;
  const text: TextProps<ColorName> = { breakWord: true, colorName: skin.roles.text, kind: 'bodyM', newLine: true };
  // Counts the rows allowed, not those present. Two options with a limit of five still get 293,
  // which does no harm as it is only a maximum.
  const limit = menuHeightOf(options?.length ?? 0, maxOptionsVisible, Boolean(title));
  return (
    <View {...keepsFocus} onStartShouldSetResponder={takeTouch} style={cardStyleOf(skin)}>
      {loading || !options ? (
        <LoadingRow skin={skin} />
      ) : (
        <ScrollView
          ref={scroll}
          role="menu"
          nestedScrollEnabled
          scrollEventThrottle={100}
          onScroll={onScroll}
          onLayout={onListLayout}
          style={{ maxHeight: limit && Math.min(limit, maxHeight) }}
        >
          {title && (
            <Text
              skin={skin}
              kind="bodyS"
              colorName={skin.roles.secondaryText}
              style={[styles.title, options.length === 0 && styles.lonelyTitle]}
            >
              {title}
            </Text>
          )}
          {options.map((option, index) => (
            <Pressable
              {...(belongsToField && skippedByTab)}
              key={option.label}
              labelledByText
              role="menuitem"
              onPress={() => onOptionSelected(option)}
              onLayout={({ nativeEvent }) => onRowLayout(option.label, nativeEvent.layout)}
              style={[styles.row, index === options.length - 1 && styles.lastRow]}
            >
              {renderOptionLabel(option, text)}
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/** What the card is touched at must not reach the layer below it. */
const takeTouch = () => true;

/**
 * A stretch of the list's content, measured from its top; used for a row and for the visible part.
 */
type Extent = { y: number; height: number };

/** Brings the row of that label into view when it isn't wholly seen. */
const useScrollTo = (label: string | undefined) => {
  const scroll = useRef<ComponentRef<typeof PlatformScrollView>>(null);
  // Refs rather than state, so that measuring and scrolling don't cause renders. A row that is
  // gone keeps its entry, which is harmless as long as its label isn't asked for.
  const rows = useRef(new Map<string, Extent>());
  const seen = useRef<Extent>({ y: 0, height: 0 });
  // Runs when the label changes, not when a layout arrives. A row that hasn't been measured by
  // then is not scrolled to.
  useEffect(() => {
    const row = label === undefined ? undefined : rows.current.get(label);
    const { y, height } = seen.current;
    // With 0 to 293 visible, a row at 285 of height 57 ends at 342, so the list scrolls to 285. A
    // row seen in full leaves the list where it is.
    if (row && (row.y < y || row.y + row.height > y + height)) scroll.current?.scrollTo({ y: row.y });
  }, [label]);
  return {
    scroll,
    // Replaces only the offset; the height comes from the list's layout.
    onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
      seen.current = { ...seen.current, y: nativeEvent.contentOffset.y };
    },
    // The `y` of this layout is the list's place in the card, not how far it is scrolled, so only
    // the height is taken.
    onListLayout: ({ nativeEvent }: { nativeEvent: { layout: Extent } }) => {
      seen.current = { ...seen.current, height: nativeEvent.layout.height };
    },
    // Rows are laid out within the scrolled content, so their `y` can be compared with the scroll
    // offset directly.
    onRowLayout: (rowLabel: string, layout: Extent) => {
      rows.current.set(rowLabel, layout);
    },
  };
};

const styles = StyleSheet.create({
  loading: { padding: 16 },
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  lonelyTitle: { paddingTop: 8 },
  row: { padding: 16 },
  lastRow: { paddingBottom: 24 },
});
