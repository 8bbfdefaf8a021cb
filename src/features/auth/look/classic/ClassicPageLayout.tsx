/*
 * Lays out a classic page: a back bar when there is somewhere to go, and below it a scrolling
 * column with an optional banner above the content. The bar stands outside the scroll view and so
 * stays in place. The content sits in two nested boxes, the inner one limiting the column's width.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ActionBar } from '@/design/ui-toolkit/ActionBar';
import { Back24Bolder } from '@/design/ui-toolkit/icons';
import { MaxWidth600px } from '@/design/ui-toolkit/MaxWidth';
import { SafeArea } from '@/design/ui-toolkit/SafeArea';
import { ScrollView } from '@/design/ui-toolkit/ScrollView';
import { useNavigationIndex } from '@/services/router/navigationIndex';
import { useHistory } from '@/services/router/router';
import { authPalette } from '../authPalette';
import { Background, MaxWidth1200px } from '../boxes';

/**
 * Defined outside the page because the bar takes a component: one made anew on each render would
 * be mounted anew each time.
 */
const BackButton = () => {
  const history = useHistory();
  return <ActionBar.OneSlotButton Icon={Back24Bolder} onPress={() => history.goBack()} />;
};

type Props = {
  /** Stands across the top. */
  banner?: ReactNode;
  children: ReactNode;
  /** Puts a short text into the middle of a phone's window too. */
  isCentred?: boolean;
};

/** A page of the classic look: one column, which scrolls when it is higher than the window. */
export const ClassicPageLayout = ({ banner, children, isCentred = false }: Props) => {
  // At index 0 there is no earlier page in the app, so the whole bar is left out.
  const canGoBack = useNavigationIndex() > 0;
  return (
    <SafeArea edges={['top']} style={styles.window}>
      {canGoBack && <ActionBar kind="1:4:1" Slot1={BackButton} />}
      <ScrollView automaticallyAdjustKeyboardInsets style={styles.page} contentContainerStyle={styles.content}>
        <Background>
          {banner}
          <MaxWidth1200px>
            <MaxWidth600px grow={1} justify={isCentred ? 'center' : 'flex-start'} mdJustify="center" px={24} py={24}>
              {children}
            </MaxWidth600px>
          </MaxWidth1200px>
        </Background>
      </ScrollView>
    </SafeArea>
  );
};

/**
 * The content grows to at least the height of the scroll view, which gives a short page room to be
 * centred in. A higher one exceeds it and scrolls. The window has the ground's colour, so the
 * strip of the top inset does not stand out.
 */
const styles = StyleSheet.create({
  window: { backgroundColor: authPalette.blue050, flex: 1 },
  page: { flex: 1 },
  content: { flexGrow: 1 },
});
