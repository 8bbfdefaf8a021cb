/*
 * Opens a routed page in a modal while the location's hash names a path at or below a base path.
 * The hash without its `#` becomes the first entry of a memory router, so that steps inside the
 * sheet move the router's own history and not the outer one. The outer history is read before that
 * router is mounted and is handed to `leave`, with which the caller decides how the sheet closes.
 * Window width and platform then choose between a framed card, a pulled sheet and a full screen.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { platform } from '@/device/platform';
import { noop } from '@/services/primitives/noop';
import { useNavigationIndex } from '@/services/router/navigationIndex';
import { type History, MemoryRouter, matchPath, useHistory, useLocation } from '@/services/router/router';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { Modal } from './Modal';
import { breakpoints } from './media';
import { cardStyleOf } from './OptionsMenu';
import { KeptClear, SafeArea } from './SafeArea';
import { ScrollView } from './ScrollView';
import { SheetFrameProvider } from './sheetFrame';
import type { Skinned } from './skin';

type PageSheetState = {
  /** How many steps the user has gone forward inside the sheet. */
  index: number;
  onClose: () => void;
};

/**
 * Outside a sheet a reader gets index 0 and a close that does nothing, so it needs no check for a
 * sheet around it.
 */
const PageSheetContext = createContext<PageSheetState>({ index: 0, onClose: noop });

export const usePageSheetContext = (): PageSheetState => use(PageSheetContext);

const widths = { M: 520, L: 960 } as const;

export type PageSheetProps = PropsWithChildren<{ basePath: string; size?: keyof typeof widths }>;

/**
 * Takes the hash off by replacing the present entry, so no step is added to the history:
 * `/a?b=1#/c` becomes `/a?b=1`. A sheet that was open for that hash then finds no path and draws
 * nothing.
 */
export const dropHash = (history: History): void => {
  const { pathname, search } = history.location;
  history.replace(`${pathname}${search}`);
};

type Closing = { leave: (history: History) => void };

/**
 * A page of its own over the present one, open while the location's hash is a path at or below `basePath`. What stands in
 * it is routed by a history that begins with that path.
 */
export function PageSheet<ColorName extends string>({
  basePath,
  leave,
  ...sheet
}: PageSheetProps & Closing & Skinned<ColorName>) {
  const history = useHistory();
  const path = useLocation().hash.slice(1);
  // The query is cut off for the match alone: `/login?x=1` is compared as `/login`, while the
  // router below starts with the whole path. That path is also its key, so another hash starts a
  // fresh router.
  if (!path || !matchPath(path.replace(/\?.*/, ''), basePath)) return null;
  return (
    <MemoryRouter key={path} initialEntries={[path]}>
      <Sheet {...sheet} onClose={() => leave(history)} />
    </MemoryRouter>
  );
}

type SheetProps = Omit<PageSheetProps, 'basePath'> & { onClose: () => void };

function Sheet<ColorName extends string>({ skin, size = 'M', children, onClose }: SheetProps & Skinned<ColorName>) {
  const index = useNavigationIndex();
  // Read below the memory router, so this is the sheet's own history. Moved up into `PageSheet` it
  // would be the outer one, and going back would leave the page beneath.
  const inner = useHistory();
  const { windowWidth } = useViewportDimensions();
  const isFramed = windowWidth >= breakpoints.large;
  // An iPhone shows a sheet that leaves some of the page behind visible, and which is pulled down to go away.
  const isPulled = platform.os === 'ios' && !isFramed;
  const background = { backgroundColor: skin.colors[skin.roles.surface] };
  return (
    <Modal
      animationType="slide"
      presentationStyle={isPulled ? 'pageSheet' : 'fullScreen'}
      allowSwipeDismissal={isPulled}
      onRequestClose={() => (isPulled || index === 0 ? onClose() : inner.goBack())}
    >
      <PageSheetContext value={{ index, onClose }}>
        {isFramed ? (
          <ScrollView style={[styles.page, background]} contentContainerStyle={styles.surroundings}>
            <View style={[cardStyleOf(skin), styles.card, { width: widths[size] }]}>
              <SheetFrameProvider value>
                <KeptClear>{children}</KeptClear>
              </SheetFrameProvider>
            </View>
          </ScrollView>
        ) : (
          <KeptClear edges={isPulled ? ['top'] : []}>
            <SafeArea edges={['top']} style={[styles.page, background]}>
              {children}
            </SafeArea>
          </KeptClear>
        )}
      </PageSheetContext>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  surroundings: { alignItems: 'center', paddingVertical: 56 },
  card: { minHeight: 600 },
});
