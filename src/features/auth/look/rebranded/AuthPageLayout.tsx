import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Flex } from '@/design/kelvora-ui/Flex';
import { NavBar } from '@/design/kelvora-ui/NavBar';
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
import { AuthActionBar } from './AuthActionBar';

type Props = {
  actionBarIsVisible?: boolean;
  children: ReactNode;
  /** The id of the text that names the page. */
  title: string;
};

/** A page of the newer look: a card that stands in the middle of a wide window and fills a narrow one. */
export const AuthPageLayout = ({ actionBarIsVisible = false, children, title }: Props) => {
  const { viewportIsLarge, viewportIsMedium } = useViewportSize();
  const isAppsOwn = useAuthQueryParam('application_context', applicationContextCodec) === 'native';
  return (
    <ScrollView automaticallyAdjustKeyboardInsets style={styles.page} contentContainerStyle={styles.content}>
      {viewportIsLarge && !isAppsOwn && <NavBar.PublicNavigation Link={Link} />}
      <Flex grow={1} pt={isAppsOwn && !actionBarIsVisible ? 24 : 0}>
        <MaxWidth520px style={viewportIsMedium && styles.ground}>
          <Flex grow={1} background="white900" pb={24} mdPt={actionBarIsVisible ? 0 : 24} mdBorderRadius={4}>
            {actionBarIsVisible && <AuthActionBar />}
            <Flex grow={1} lgPx={24} pt={actionBarIsVisible ? 0 : 40} mdPt={0}>
              <ScreenTitle>
                <Translation id={title} />
              </ScreenTitle>
              <ScreenContainer>{children}</ScreenContainer>
            </Flex>
          </Flex>
        </MaxWidth520px>
      </Flex>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: colors.grey025, flex: 1 },
  content: { flexGrow: 1 },
  ground: { paddingBottom: 24, paddingTop: 40 },
});
