/*
 * Draws a dialog whose open state lives in `DialogProvider`, under the id that the dialog shares
 * with whoever opens it. The window's width decides between a full screen that slides in and a
 * card on a dimmed backdrop. The dialog hands its `close` down through a context, so the close
 * icon works at any depth without being told the id. The toolbar and content parts only lay out
 * what they are given.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { noop } from '@/services/primitives/noop';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { Modal } from '../shared/Modal';
import { breakpoints } from '../shared/media';
import { KeptClear, SafeArea } from '../shared/SafeArea';
import { useSpokenTexts } from '../shared/spokenTexts';
import { useDialog, useIsDialogOpen } from './DialogProvider';
import { Pressable } from './Pressable';
import { skin } from './skin';
import { colors } from './tokens';

/**
 * Outside a dialog there is nothing to close, so the icon then does nothing instead of failing.
 */
const CloseContext = createContext<() => void>(noop);

type Props = PropsWithChildren<{ id: string }>;

/** Covers a narrow window; on a wider one it is a card over what was there. Drawn only while it is open. */
export function Dialog({ id, children }: Props) {
  // While it is closed the children are not mounted, so state kept inside them starts afresh at
  // the next opening.
  const isOpen = useIsDialogOpen(id);
  const [, close] = useDialog(id);
  const { windowWidth } = useViewportDimensions();
  // A window of exactly the breakpoint's width already gets the card. The modal must be
  // transparent then, or the backdrop would have nothing to shine through to.
  const isCard = windowWidth >= breakpoints.medium;
  return (
    isOpen && (
      <Modal transparent={isCard} animationType={isCard ? 'none' : 'slide'} onRequestClose={close}>
        <CloseContext value={close}>
          {isCard ? (
            <View style={styles.backdrop}>
              <View style={styles.card}>
                <KeptClear>{children}</KeptClear>
              </View>
            </View>
          ) : (
            <View style={styles.screen}>{children}</View>
          )}
        </CloseContext>
      </Modal>
    )
  );
}

function Toolbar({ children }: PropsWithChildren) {
  return (
    <SafeArea edges={['top']}>
      <View style={styles.toolbar}>{children}</View>
    </SafeArea>
  );
}

function ToolbarLeft({ children }: PropsWithChildren) {
  return <View style={styles.toolbarPart}>{children}</View>;
}

/**
 * The automatic left margin keeps this part at the right even when there is no left one;
 * `space-between` alone puts a single child at the start.
 */
function ToolbarRight({ children }: PropsWithChildren) {
  return <View style={[styles.toolbarPart, styles.right]}>{children}</View>;
}

function CloseIcon() {
  const close = use(CloseContext);
  const spoken = useSpokenTexts();
  const { Cancel24 } = skin.icons;
  return (
    <Pressable label={spoken.close} onPress={close} style={styles.close}>
      <Cancel24 colorName="gray900" />
    </Pressable>
  );
}

function Content({ children }: PropsWithChildren) {
  return <View style={styles.content}>{children}</View>;
}

// The parts hang on the component itself, so a caller writes `Dialog.Toolbar` and needs just one
// import.
Dialog.Toolbar = Toolbar;
Dialog.ToolbarLeft = ToolbarLeft;
Dialog.ToolbarRight = ToolbarRight;
Dialog.CloseIcon = CloseIcon;
Dialog.Content = Content;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.overlay },
  card: { width: 600, maxHeight: '100%', borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  toolbar: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  toolbarPart: { flexDirection: 'row', alignItems: 'center' },
  right: { marginLeft: 'auto' },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, flexShrink: 1, padding: 24, alignItems: 'center', justifyContent: 'center' },
});
