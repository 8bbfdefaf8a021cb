import { type ComponentType, type PropsWithChildren, useEffect } from 'react';
import { KeptClear, SafeArea } from '@/design/shared/SafeArea';
import { ActionBar } from '@/design/ui-toolkit/ActionBar';
import { ScreenHeader } from '@/design/ui-toolkit/ScreenHeader';
import { ScreenTitle } from '@/design/ui-toolkit/ScreenTitle';
import { statusBar } from '@/device/status-bar';
import { useNavigationIndex } from '@/services/router/navigationIndex';
import { useHistory, useLocation } from '@/services/router/router';
import { useDispatch, useSelector } from '../model/storeBindings';
import { Column } from '../ui/layout/boxes';
import { TranslationHoC, type TranslationProps } from '../ui/typography/TranslationHoC';
import { BackButton as DefaultBackButton } from './BackButton';
import { type NavigationContext, setNavigation } from './navigationState';
import { grantedSelector } from './selectors';

/** What a top bar shows for a screen. The bars read it from the screen's `navigation`. */
type TopbarOptions = {
  Center?: ComponentType;
  Left?: ComponentType;
  Right?: ComponentType;
  backgroundColor?: string;
  border?: boolean;
  title?: TranslationProps;
  topbar?: boolean;
};

export type NavigationOptions = TopbarOptions & {
  BackButton?: ComponentType;
  context?: NavigationContext;
  sidebar?: boolean;
  /** Every screen names one; "indifferent" keeps that of the screen before. */
  statusBarStyle?: 'dark-content' | 'indifferent' | 'light-content';
  tabs?: boolean;
};

const Title = TranslationHoC()(({ translation }) => translation);

type HeaderProps = PropsWithChildren<Pick<NavigationOptions, 'BackButton' | 'Center' | 'title'> & { isShown: boolean }>;

/** The bar and title above a screen. Both keep clear of the system's bar, so the screen below needn't. */
const Header = ({ BackButton, Center, title, isShown, children }: HeaderProps) => {
  const hasActionBar = useNavigationIndex() > 0 || Center !== undefined;
  const isHeader = isShown && (hasActionBar || title !== undefined);
  return (
    <>
      {isHeader && (
        <SafeArea edges={['top']}>
          {hasActionBar && (
            <ScreenHeader containsActionBar>
              <ActionBar kind="1:4:1" Slot1={BackButton} Slot2={Center} />
            </ScreenHeader>
          )}
          {title && (
            <ScreenHeader>
              <ScreenTitle withoutActionBar={!hasActionBar}>
                <Title {...title} />
              </ScreenTitle>
            </ScreenHeader>
          )}
        </SafeArea>
      )}
      <KeptClear edges={isHeader ? ['top'] : []}>{children}</KeptClear>
    </>
  );
};

const selectGranted = grantedSelector();

/**
 * Makes a screen tell which bars stand around it while it is the present one: `withNavigation({ tabs: false })(Screen)`.
 * Nothing is taken back afterwards; the next screen tells its own. In the app itself, users who are logged in also get a
 * bar to go back and the screen's title.
 */
export const withNavigation = ({
  BackButton = DefaultBackButton,
  context = 'app',
  sidebar = true,
  statusBarStyle = 'indifferent',
  tabs = true,
  topbar = true,
  ...topbarOptions
}: NavigationOptions) => {
  const isApp = context === 'app';
  const bars = { context, sidebar: isApp && sidebar, tabs: isApp && tabs, topbar };

  return <Props extends object>(Screen: ComponentType<Props>) => {
    const ScreenWithNavigation = (props: Props) => {
      const dispatch = useDispatch();
      const isGranted = useSelector(selectGranted);
      const history = useHistory();
      const location = useLocation();
      // A screen may be kept and drawn beneath the one that lies over it.
      const isCurrent = history.location.pathname === location.pathname;

      useEffect(() => {
        if (isCurrent) dispatch(setNavigation(bars));
      }, [dispatch, isCurrent]);

      return (
        <Column>
          {isCurrent && statusBarStyle !== 'indifferent' && <statusBar.Style style={statusBarStyle} />}
          <Header
            isShown={isApp && topbar && isGranted}
            BackButton={BackButton}
            Center={topbarOptions.Center}
            title={topbarOptions.title}
          >
            <Screen {...props} />
          </Header>
        </Column>
      );
    };
    return Object.assign(ScreenWithNavigation, { navigation: { ...topbarOptions, topbar } });
  };
};
