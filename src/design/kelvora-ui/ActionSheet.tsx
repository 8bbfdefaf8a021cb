/*
 * Shows a trigger and, while open, a card over the screen with a title, an optional description
 * and two or three actions. The open state lives in ActionSheet and reaches the trigger and the
 * actions through context, so those components call useActionSheetContext instead of getting
 * handlers as props. Overlay gets no onBack here, so an action has to call close itself.
 */
import { type ComponentType, createContext, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { Overlay } from '../shared/Overlay';
import { SafeArea } from './SafeArea';
import { ScrollView } from './ScrollView';
import { Text } from './Text';
import { colors } from './tokens';

type Sheet = { open: () => void; close: () => void };

/**
 * Has no working default, which lets the hook tell a missing ActionSheet from a closed one.
 */
const ActionSheetContext = createContext<Sheet | undefined>(undefined);

export const useActionSheetContext = (): Sheet => {
  const sheet = use(ActionSheetContext);
  // Fails at the first render of a misplaced action, instead of leaving a button that does
  // nothing.
  if (!sheet) throw new Error('useActionSheetContext needs an ActionSheet around it.');
  return sheet;
};

/** Drawn as a large squared button. */
type Action = ComponentType<{ shape: 'squared'; size: 'large' }>;

export type ActionSheetProps = {
  /** Always there; it opens the sheet through the context. */
  Trigger: ComponentType;
  title: string;
  description?: string;
  MainAction: Action;
  SecondaryAction: Action;
  TertiaryAction?: Action;
  layout: 'column' | 'row';
};

/** Asks the user to decide: only one of its actions closes it. */
export function ActionSheet({ Trigger, ...card }: ActionSheetProps) {
  // The card is mounted just while this is true, so state kept inside the actions is lost on
  // closing.
  const [isOpen, setOpen] = useState(false);
  return (
    <ActionSheetContext value={{ open: () => setOpen(true), close: () => setOpen(false) }}>
      <Trigger />
      {isOpen && (
        <Overlay>
          <Card {...card} />
        </Overlay>
      )}
    </ActionSheetContext>
  );
}

/**
 * Handed to all the actions, so that they come out alike whatever component the caller passes.
 */
const button = { shape: 'squared', size: 'large' } as const;

/** The width of the card, unless the window leaves no room for its margins. */
const cardWidth = 360;
const margin = 24;

function Card({
  title,
  description,
  MainAction,
  SecondaryAction,
  TertiaryAction,
  layout,
}: Omit<ActionSheetProps, 'Trigger'>) {
  const { windowWidth } = useViewportDimensions();
  // The limit is 360 + 2 * 24 = 408. At 409 the card has its fixed width; at 408 it stretches
  // between the margins and is 360 as well, so the width doesn't jump there. A window of 375
  // leaves 327.
  const isWide = windowWidth > cardWidth + 2 * margin;
  const isColumn = layout === 'column';
  return (
    <SafeArea style={[styles.backdrop, !isWide && styles.withMargins]}>
      <ScrollView style={[styles.card, isWide && { width: cardWidth }]}>
        <Text kind="headingXS" align="center" style={styles.title}>
          {title}
        </Text>
        <View style={styles.body}>
          {description && (
            <Text kind="bodyS" align="center" style={styles.description}>
              {description}
            </Text>
          )}
          <View style={[styles.actions, !isColumn && styles.row]}>
            <View style={!isColumn && styles.right}>
              <MainAction {...button} />
            </View>
            <View style={isColumn ? styles.below : styles.left}>
              <SecondaryAction {...button} />
            </View>
          </View>
          {TertiaryAction && (
            <View style={styles.below}>
              <TertiaryAction {...button} />
            </View>
          )}
        </View>
      </ScrollView>
    </SafeArea>
  );
}

/**
 * The main action comes first in the tree. In a row, row-reverse puts it on the right, and the
 * halves' inner paddings of 8 make a gap of 16. In a column it stays on top with the same 16 below
 * it. The tertiary action sits under both in either layout.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: colors.overlay },
  withMargins: { alignItems: 'stretch', paddingHorizontal: margin },
  // As high as what it holds, which scrolls where the window is lower.
  card: { flexGrow: 0, borderRadius: 8, backgroundColor: colors.white900 },
  title: { paddingTop: 40, paddingHorizontal: 32 },
  body: { paddingHorizontal: 24, paddingBottom: 32 },
  description: { paddingTop: 24 },
  actions: { paddingTop: 40 },
  row: { flexDirection: 'row-reverse' },
  right: { width: '50%', paddingLeft: 8 },
  left: { width: '50%', paddingRight: 8 },
  below: { paddingTop: 16 },
});
