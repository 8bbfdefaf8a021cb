/*
 * Provides the bars at the top of the public pages as members of one NavBar object, one for each
 * kind of visitor. Bar sets the height by window width, WideBar adds the brand and common links,
 * and each navigation passes its own pills to WideBar as children. Narrow windows skip WideBar and
 * fill Bar directly, or leave it empty.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { BrandLink } from './BrandLink';
import { ArrowRight16 } from './icons';
import { MaxWidth1520px } from './MaxWidth';
import { type HostLink, PillLink } from './PillLink';
import { Text } from './Text';
import { breakpoints, colors } from './tokens';
import { useTranslate } from './translations';

type Props = { Link: HostLink };

/**
 * Each caller reads the width for itself. The breakpoint itself counts as large, so Bar and the
 * navigation inside it switch at the same width.
 */
const useIsLarge = () => useViewportDimensions().windowWidth >= breakpoints.large;

function Bar({ children }: PropsWithChildren) {
  // The height is fixed, so the bar takes up its space even without children.
  return <View style={[styles.bar, { height: useIsLarge() ? 84 : 62 }]}>{children}</View>;
}

/** The bar of wide windows: the brand, and links at the right. */
function WideBar({ Link, children }: PropsWithChildren<Props>) {
  // The brand grows and so pushes everything after it to the right. Children follow the last
  // common link directly and have to bring their own gap.
  const translate = useTranslate();
  return (
    <Bar>
      <View style={styles.sides}>
        <MaxWidth1520px direction="row" align="center">
          <View style={styles.brand}>
            <BrandLink Link={Link} />
            <Text kind="bodyXS" colorName="grey300" style={styles.claim}>
              {translate({ id: 'header.findYourExpert' })}
            </Text>
          </View>
          <PillLink Link={Link} to="/how-it-works" kind="minimal-neutral">
            {translate({ id: 'header.seeHowTarvelinoWorks' })}
          </PillLink>
          <View style={styles.gap} />
          <PillLink Link={Link} to="/about-us" kind="minimal-neutral">
            {translate({ id: 'header.aboutUs' })}
          </PillLink>
          {children}
        </MaxWidth1520px>
      </View>
    </Bar>
  );
}

/**
 * Both the narrow and the wide signup pill lead here.
 */
const signupPath = '/onboarding/tutorial/merchant';

/** For guests. */
function PublicNavigation({ Link }: Props) {
  // Both hooks run before the early return, so their number and order stay the same when the
  // window crosses the breakpoint. A hook added below that return would break this.
  const translate = useTranslate();
  if (!useIsLarge()) {
    return (
      <Bar>
        <View style={styles.centre}>
          <PillLink Link={Link} to={signupPath} kind="secondary" IconRight={ArrowRight16}>
            {translate({ id: 'header.merchantSignup.app.small' })}
          </PillLink>
        </View>
      </Bar>
    );
  }
  // Two stored parts, joined below by a dash between no-break spaces to keep the line from
  // breaking there.
  const signup = ['header.merchantSignup.0', 'header.merchantSignup.1'].map((id) => translate({ id }));
  return (
    <WideBar Link={Link}>
      <View style={styles.gap} />
      <PillLink Link={Link} to="/authentication/login" kind="minimal-neutral">
        {translate({ id: 'header.login' })}
      </PillLink>
      <View style={styles.wideGap} />
      <PillLink Link={Link} to={signupPath} kind="secondary" textKind="bodyS">
        {signup.join('\u00a0—\u00a0')}
      </PillLink>
    </WideBar>
  );
}

/** For users who are logged in. */
function ConsumerNavigation({ Link }: Props) {
  const translate = useTranslate();
  // Narrow windows show no link to logged-in users, only the empty bar at its height of 62. This
  // hook, too, must come after useTranslate on every render.
  if (!useIsLarge()) return <Bar />;
  return (
    <WideBar Link={Link}>
      <View style={styles.wideGap} />
      <PillLink Link={Link} to="/dashboard" kind="secondary">
        {translate({ id: 'header.goToPrivateArea' })}
      </PillLink>
    </WideBar>
  );
}

/**
 * NavBar renders nothing by itself; it is the function the bars are attached to, for use as
 * NavBar.PublicNavigation and so on.
 */
const Nothing = () => null;

/** The bars at the top of the public pages. */
export const NavBar = Object.assign(Nothing, {
  PublicNavigation,
  ConsumerNavigation,
  MerchantNavigation: ConsumerNavigation,
  // Takes the same props as the others, so that they are interchangeable, but renders nothing, not
  // even an empty bar.
  MinimalNavigation: (_props: Props) => null,
});

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', backgroundColor: colors.white900 },
  sides: { paddingHorizontal: 16 },
  brand: { flexDirection: 'row', alignItems: 'flex-end', flexGrow: 1 },
  claim: { paddingLeft: 12 },
  gap: { width: 16 },
  wideGap: { width: 40 },
  centre: { alignItems: 'center' },
});
