/*
 * Shows the navigation parts: bars, headers, tabs, sidebar entries and footers. Only the tab bar
 * reacts, through one piece of state naming the active tab; the sidebar entries share a handler
 * that does nothing. The bars, headers and footers receive a link component from here, so they can
 * be drawn without a router.
 */
import { type ReactNode, useState } from 'react';
import { noop } from '@/services/primitives/noop';
import { Flex } from '../kelvora-ui/Flex';
import { Footer } from '../kelvora-ui/Footer';
import { Header } from '../kelvora-ui/Header';
import {
  Inbox16,
  Inbox24,
  Inbox24Filled,
  Search24,
  Search24Filled,
  Services16,
  User24,
  User24Filled,
} from '../kelvora-ui/icons';
import { NavBar } from '../kelvora-ui/NavBar';
import { Pressable } from '../kelvora-ui/Pressable';
import { Sidebar } from '../kelvora-ui/Sidebar';
import { TabBar } from '../kelvora-ui/TabBar';
import { Specimen } from './Specimen';

/**
 * Reads nothing but its children, so it looks and is announced as a link but leads nowhere.
 */
function Link({ children }: { children: ReactNode }) {
  return (
    <Pressable role="link" labelledByText>
      {children}
    </Pressable>
  );
}

/**
 * The label is key, caption and identity of a tab at once, so two tabs must not share one.
 */
const tabs = [
  { label: 'Esplora', Icon: Search24, IconActive: Search24Filled },
  { label: 'Richieste', Icon: Inbox24, IconActive: Inbox24Filled, notification: true },
  { label: 'Account', Icon: User24, IconActive: User24Filled },
];

export function Navigation() {
  // Holds a label from tabs; any other string would leave no tab active. Pressing Account stores
  // that label, and the comparison then holds for that slot alone.
  const [active, setActive] = useState('Richieste');
  // Spread before the other props, so the first entry can still turn selected on; placed after
  // them, the false here would win.
  const item = { onPress: noop, selected: false };
  // The credit entries cover zero as well as a larger sum: 12345 in cents is 123.45.
  return (
    <>
      <Specimen title="NavBar, Header" column>
        <NavBar.PublicNavigation Link={Link} />
        <NavBar.ConsumerNavigation Link={Link} />
        <Header Link={Link} userIsLoggedIn={false} />
        <Header Link={Link} userIsLoggedIn />
      </Specimen>
      <Specimen title="TabBar" column>
        <TabBar.Wrapper>
          {tabs.map((tab) => (
            <TabBar.Slot key={tab.label} {...tab} active={tab.label === active} onPress={() => setActive(tab.label)} />
          ))}
        </TabBar.Wrapper>
      </Specimen>
      <Specimen title="Sidebar">
        <Flex align="flex-start">
          <Sidebar.MainMenu {...item} Icon={Inbox16} label="Messaggi" notification selected />
          <Sidebar.MainMenu {...item} Icon={Services16} label="Servizi con un nome molto lungo" />
          <Sidebar.WithCredits {...item} credits={0} />
          <Sidebar.WithCreditsInCents {...item} creditsInCents={12345} notification />
        </Flex>
        <Flex align="flex-start">
          <Sidebar.OutOfCredits {...item} />
          <Sidebar.OutOfCreditsInCents {...item} />
          <Sidebar.Flat {...item} />
          <Sidebar.NoCredits onPress={noop} />
          <Sidebar.Settings {...item} activityName="Idraulica Rossi e figli di Mario Rossi" notification />
        </Flex>
      </Specimen>
      <Specimen title="Footer" column>
        <Footer Link={Link} />
        <Footer Link={Link} kind="minimal" />
        <Footer Link={Link} kind="support" />
      </Specimen>
    </>
  );
}
