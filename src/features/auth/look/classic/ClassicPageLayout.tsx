import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MaxWidth600px } from '@/design/ui-toolkit/MaxWidth';
import { ScrollView } from '@/design/ui-toolkit/ScrollView';
import { Background, MaxWidth1200px } from '../boxes';

type Props = {
  /** Stands across the top. */
  banner?: ReactNode;
  children: ReactNode;
};

/** A page of the classic look: one column, which scrolls when it is higher than the window. */
export const ClassicPageLayout = ({ banner, children }: Props) => (
  <ScrollView automaticallyAdjustKeyboardInsets style={styles.page} contentContainerStyle={styles.content}>
    <Background>
      {banner}
      <MaxWidth1200px>
        <MaxWidth600px grow={1} mdJustify="center" px={24} py={24}>
          {children}
        </MaxWidth600px>
      </MaxWidth1200px>
    </Background>
  </ScrollView>
);

const styles = StyleSheet.create({ page: { flex: 1 }, content: { flexGrow: 1 } });
