/*
 * Draws two date pickers, one by day and one by month, inside a shared `Frame` with a title and
 * two arrows. The month or year in view is the component's own state and moves with the arrows,
 * while the selection comes from `value` alone. On each render the cells are worked out anew from
 * the period in view and the present moment. A press reports the cell's date as text through
 * `onChange`.
 */
import { addMonths, addYears, isSameDay, isSameMonth, startOfDay } from 'date-fns';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseButton } from './BaseButton';
import { daysOf, monthsOf, nameDate, toDateText, weekdayLetters } from './calendarCells';
import { Pressable } from './Pressable';
import type { Skin, Skinned } from './skin';
import { useSpokenLanguage, useSpokenTexts } from './spokenTexts';
import { Text } from './Text';

export type CalendarProps = {
  /** The selected date as a text. The calendar shows no other choice until it is given it back. */
  value?: string;
  onChange: (date: string) => void;
  wrapperKind?: 'paper' | 'none';
};

/** The days of a month, to choose one from today on. */
export function CalendarDaily<ColorName extends string>({
  skin,
  value = '',
  onChange,
  wrapperKind,
}: CalendarProps & Skinned<ColorName>) {
  const { colors, roles } = skin;
  const language = useSpokenLanguage();
  // Some day within the month in view, today at first whatever `value` says. `addMonths` falls
  // back to the last day of a shorter month, so a step from 31 January lands in February and skips
  // no month.
  const [month, setMonth] = useState(() => startOfDay(new Date()));
  const cells = daysOf(month, new Date());
  // An empty `value`, or one whose day is not among the cells, leaves this undefined, so no cell
  // is marked.
  const selected = value === '' ? undefined : cells.find(({ date }) => isSameDay(date, new Date(value)));
  return (
    <Frame
      skin={skin}
      kind={wrapperKind}
      title={nameDate(month, 'MMMM yyyy', language)}
      onMove={(step) => setMonth(addMonths(month, step))}
    >
      <View style={styles.week}>
        {weekdayLetters(language).map((letter, day) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two days may begin with the same letter.
          <View key={day} style={[styles.day, styles.weekday]}>
            <Text skin={skin} kind="bodyXS" colorName={roles.faint}>
              {letter}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.week}>
        {cells.map((cell) => {
          // Comparing by identity works because `selected` was found in this same array during the
          // same render.
          const isSelected = cell === selected;
          return (
            <Pressable
              key={cell.date.getTime()}
              label={nameDate(cell.date, 'd MMMM yyyy', language)}
              aria-selected={isSelected}
              disabled={cell.disabled}
              onPress={() => onChange(toDateText(cell.date))}
              style={[styles.day, { backgroundColor: colors[roles.surface] }]}
            >
              <View style={[styles.disc, isSelected && { backgroundColor: colors[roles.text] }]}>
                <Text skin={skin} kind="bodyMMedium" colorName={cellColorOf(skin, cell.disabled, isSelected)}>
                  {cell.belongsToCurrentMonth ? cell.date.getDate() : ''}
                </Text>
              </View>
            </Pressable>
          );
        })}
      </View>
    </Frame>
  );
}

/** The months of a year, to choose one from the present on. */
export function CalendarMonthly<ColorName extends string>({
  skin,
  value = '',
  onChange,
  wrapperKind,
}: CalendarProps & Skinned<ColorName>) {
  const { colors, roles } = skin;
  const language = useSpokenLanguage();
  const [year, setYear] = useState(() => startOfDay(new Date()));
  const cells = monthsOf(year, new Date());
  // `isSameMonth` compares the year too, so a choice of March loses its mark when the view moves
  // on to the next year.
  const selected = value === '' ? undefined : cells.find(({ date }) => isSameMonth(date, new Date(value)));
  return (
    <Frame
      skin={skin}
      kind={wrapperKind}
      title={nameDate(year, 'yyyy', language)}
      onMove={(step) => setYear(addYears(year, step))}
    >
      <View style={styles.months}>
        {cells.map((cell) => {
          const isSelected = cell === selected;
          return (
            <Pressable
              key={cell.date.getTime()}
              labelledByText
              aria-selected={isSelected}
              disabled={cell.disabled}
              onPress={() => onChange(toDateText(cell.date))}
              style={[
                styles.month,
                { borderColor: colors[isSelected ? roles.text : roles.rule] },
                isSelected && { backgroundColor: colors[roles.text] },
              ]}
            >
              <Text skin={skin} kind="bodySMedium" colorName={cellColorOf(skin, cell.disabled, isSelected)}>
                {nameDate(cell.date, 'MMMM', language)}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </Frame>
  );
}

/**
 * Disabled is asked first, so a selected cell that can't be pressed has faint text even on its
 * filled ground. Otherwise a selected cell takes the surface colour, because its ground is drawn
 * in the text colour.
 */
const cellColorOf = <ColorName extends string>({ roles }: Skin<ColorName>, disabled: boolean, isSelected: boolean) =>
  disabled ? roles.faint : isSelected ? roles.surface : roles.text;

type FrameProps = PropsWithChildren<{
  kind?: CalendarProps['wrapperKind'];
  title: string;
  /**
   * -1 goes back and 1 forward; the caller decides whether that is a month or a year.
   */
  onMove: (step: 1 | -1) => void;
}>;

/**
 * The default also covers a calendar that passes on an undefined `wrapperKind`. With `none` the
 * border, background and outer padding all go.
 */
function Frame<ColorName extends string>({
  skin,
  kind = 'paper',
  title,
  onMove,
  children,
}: FrameProps & Skinned<ColorName>) {
  const { colors, icons, roles } = skin;
  const spoken = useSpokenTexts();
  const paper = { backgroundColor: colors[roles.surface], borderColor: colors[roles.rule] };
  // `as const` keeps `small` a literal that `size` accepts, where a plain object would widen it to
  // string. Without children the buttons are squares of 40, and `textColor` colours their arrows.
  const arrow = { skin, size: 'small', textColor: roles.accent, hoverBackground: roles.accentPale } as const;
  return (
    <View style={kind === 'paper' && [styles.paper, paper]}>
      <View style={styles.navigation}>
        <BaseButton {...arrow} label={spoken.previous} iconLeft={icons.ArrowLeft16} onPress={() => onMove(-1)} />
        <Text skin={skin} kind="bodyMMedium" align="center" style={styles.title}>
          {title}
        </Text>
        <BaseButton {...arrow} label={spoken.next} iconLeft={icons.ArrowRight16} onPress={() => onMove(1)} />
      </View>
      {children}
    </View>
  );
}

/**
 * Seven days of 14.28% make 99.96%, so a week fills one row; 14.29% would make 100.03% and push
 * the seventh day down. Three months take 93.3%, and the rest becomes two gaps of 3.35% each.
 */
const styles = StyleSheet.create({
  paper: { borderWidth: 1, borderRadius: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12 },
  navigation: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8 },
  title: { flex: 1, paddingHorizontal: 16 },
  week: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: '14.28%', alignItems: 'center' },
  weekday: { padding: 8 },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  months: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', paddingTop: 8 },
  month: {
    width: '31.1%',
    height: 36,
    marginBottom: 12,
    borderWidth: 2,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
