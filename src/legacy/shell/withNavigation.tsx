import { type ComponentType, useEffect } from 'react';
import { ActionBar } from '@/design/ui-toolkit/ActionBar';
import { ScreenHeader } from '@/design/ui-toolkit/ScreenHeader';
import { ScreenTitle } from '@/design/ui-toolkit/ScreenTitle';
import { statusBar } from '@/device/status-bar';
import { useNavigationIndex } from '@/services/router/navigationIndex';
import { useHistory, useLocation } from '@/services/router/router';
import { useDispatch, useSelector } from '../model/storeBindings';
import { Column, SafeArea } from '../ui/layout/boxes';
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

type HeaderProps = Pick<NavigationOptions, 'BackButton' | 'Center' | 'title'>;

const Header = ({ BackButton, Center, title }: HeaderProps) => {
  const hasActionBar = useNavigationIndex() > 0 || Center !== undefined;
  if (!hasActionBar && !title) return null;
  return (
    <SafeArea grow={0} shrink={0}>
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
          {isApp && topbar && isGranted && (
            <Header BackButton={BackButton} Center={topbarOptions.Center} title={topbarOptions.title} />
          )}
          <Screen {...props} />
        </Column>
      );
    };
    return Object.assign(ScreenWithNavigation, { navigation: { ...topbarOptions, topbar } });
  };
};
