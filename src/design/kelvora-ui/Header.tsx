/*
 * Lays out a top bar whose content depends on the window's width and on whether the user is logged
 * in. Wide windows get the brand with its claim and a row of page links; narrow ones keep a single
 * pill. That pill leads to the dashboard for a logged-in user and to the merchant signup for a
 * guest. All paths are opened by the host's Link, which PillLink wraps around its content.
 */
import { StyleSheet, View } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { BrandLink } from './BrandLink';
import { ArrowRight16 } from './icons';
import { MaxWidth1520px } from './MaxWidth';
import { type HostLink, PillLink } from './PillLink';
import { Text } from './Text';
import { breakpoints } from './tokens';
import { useTranslate } from './translations';

type Props = { Link: HostLink; userIsLoggedIn: boolean };

/** An older bar for the top of the public pages. */
export function Header({ Link, userIsLoggedIn }: Props) {
  // The login link is left out for logged-in users, and for guests in narrow windows, where the
  // signup pill stands alone.
  const translate = useTranslate();
  // The breakpoint itself counts as large.
  const isLarge = useViewportDimensions().windowWidth >= breakpoints.large;
  // The wide signup text is stored in two parts and joined below by a dash between no-break
  // spaces, so that the line cannot break beside the dash. Narrow windows use a shorter text of
  // their own with an arrow instead.
  const signup = ['header.merchantSignup.0', 'header.merchantSignup.1'].map((id) => translate({ id }));
  return (
    <View style={styles.sides}>
      <MaxWidth1520px py={16} lgPy={24} lgDirection="row" align="center" justify="space-between">
        {isLarge && (
          <View style={styles.row}>
            <BrandLink Link={Link} />
            <Text kind="bodyXS" colorName="grey300" style={styles.claim}>
              {translate({ id: 'header.findYourExpert' })}
            </Text>
          </View>
        )}
        <View style={styles.row}>
          {isLarge && (
            <View style={[styles.row, styles.links]}>
              <PillLink Link={Link} to="/how-it-works" kind="tertiary">
                {translate({ id: 'header.seeHowTarvelinoWorks' })}
              </PillLink>
              <PillLink Link={Link} to="/about-us" kind="tertiary">
                {translate({ id: 'header.aboutUs' })}
              </PillLink>
              {!userIsLoggedIn && (
                <PillLink Link={Link} to="/authentication/login" kind="tertiary">
                  {translate({ id: 'header.login' })}
                </PillLink>
              )}
            </View>
          )}
          {userIsLoggedIn ? (
            <PillLink Link={Link} to="/dashboard" kind="secondary" textKind="bodyS">
              {translate({ id: 'header.goToPrivateArea' })}
            </PillLink>
          ) : isLarge ? (
            <PillLink Link={Link} to="/signup/merchant" kind="secondary" textKind="bodyS">
              {signup.join('\u00a0—\u00a0')}
            </PillLink>
          ) : (
            <PillLink Link={Link} to="/signup/merchant" kind="secondary" IconRight={ArrowRight16}>
              {translate({ id: 'header.merchantSignup.small' })}
            </PillLink>
          )}
        </View>
      </MaxWidth1520px>
    </View>
  );
}

/**
 * The links' right padding of 40 sets them apart from the last pill; the gap of 16 applies only
 * among the links.
 */
const styles = StyleSheet.create({
  sides: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  claim: { paddingLeft: 12 },
  links: { gap: 16, paddingRight: 40 },
});
