/*
 * Frames each rebranded page with an action bar, a translated title and the page's own content,
 * all in one scrolling column of limited width. The size of the viewport decides about the
 * navigation bar and the space around the card. `isClosable` chooses between the two action bars.
 * The page's content is passed through untouched.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Flex } from '@/design/kelvora-ui/Flex';
import { NavBar } from '@/design/kelvora-ui/NavBar';
import { SafeArea } from '@/design/kelvora-ui/SafeArea';
import { ScreenContainer } from '@/design/kelvora-ui/ScreenContainer';
import { ScreenTitle } from '@/design/kelvora-ui/ScreenTitle';
import { ScrollView } from '@/design/kelvora-ui/ScrollView';
import { colors } from '@/design/kelvora-ui/tokens';
import { Link } from '@/services/router/Link';
import { applicationContextCodec } from '@/services/session/OAuth2State';
import { useViewportSize } from '@/services/view-helpers/useViewportSize';
import { useAuthQueryParam } from '../../navigation/useAuthQueryParam';
import { Translation } from '../../providers/translations';
import { MaxWidth520px } from '../boxes';
import { AuthActionBar, BackActionBar } from './AuthActionBar';

type Props = {
  children: ReactNode;
  /** Otherwise there is only the way back. */
  isClosable?: boolean;
  /** The id of the text that names the page. */
  title: string;
};

/** A page of the newer look: a card that stands in the middle of a wide window and fills a narrow one. */
export const AuthPageLayout = ({ children, isClosable = false, title }: Props) => {
  // The two sizes act apart: a large viewport brings the navigation bar, a medium one the padding
  // above and below the card.
  const { viewportIsLarge, viewportIsMedium } = useViewportSize();
  // The native app gets no public navigation, however large its window is.
  const isAppsOwn = useAuthQueryParam('application_context', applicationContextCodec) === 'native';
  return (
    <SafeArea edges={['top']} style={styles.window}>
      <ScrollView automaticallyAdjustKeyboardInsets style={styles.page} contentContainerStyle={styles.content}>
        {viewportIsLarge && !isAppsOwn && <NavBar.PublicNavigation Link={Link} />}
        <MaxWidth520px style={viewportIsMedium && styles.ground}>
          <Flex grow={1} background="white900" pb={24} mdBorderRadius={4}>
            {isClosable ? <AuthActionBar /> : <BackActionBar />}
            <Flex grow={1} lgPx={24}>
              <ScreenTitle>
                <Translation id={title} />
              </ScreenTitle>
              <ScreenContainer>{children}</ScreenContainer>
            </Flex>
          </Flex>
        </MaxWidth520px>
      </ScrollView>
    </SafeArea>
  );
};

/**
 * `flexGrow` lets short content stretch over the full height, so the card reaches the bottom of
 * the window, while longer content still scrolls. The white of `window` shows behind the inset at
 * the top, the grey of `page` around the card.
 */
const styles = StyleSheet.create({
  window: { backgroundColor: colors.white900, flex: 1 },
  page: { backgroundColor: colors.grey025, flex: 1 },
  content: { flexGrow: 1 },
  ground: { paddingBottom: 24, paddingTop: 40 },
});
