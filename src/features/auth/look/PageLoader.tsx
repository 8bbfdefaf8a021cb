/*
 * Fills the window with the classic ground and puts a loader in its middle. Children are drawn on
 * the same ground ahead of the loader, so they stay mounted for as long as the page waits.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DotLoader as KelvoraDotLoader } from '@/design/kelvora-ui/DotLoader';
import { DotLoader as ToolkitDotLoader } from '@/design/ui-toolkit/DotLoader';
import { View } from '@/design/ui-toolkit/View';
import { useViewportSize } from '@/services/view-helpers/useViewportSize';
import { useAuthFeatureFlag } from '../providers/experiments';
import { Background, BaseLayoutContainer } from './boxes';

type Props = {
  /** Something unseen that works while the page waits. */
  children?: ReactNode;
};

/** A page that waits, in the look of the others. */
export const PageLoader = ({ children }: Props) => {
  // The flag changes the dots only. Ground and spacing are the same in both looks.
  const isRebranded = useAuthFeatureFlag('beta-s-login-rebranding');
  const { viewportIsLarge } = useViewportSize();
  return (
    <BaseLayoutContainer>
      <Background>
        {children}
        <View style={[styles.centre, { paddingTop: viewportIsLarge ? 24 : 16 }]}>
          {isRebranded ? <KelvoraDotLoader size={6} /> : <ToolkitDotLoader />}
        </View>
      </Background>
    </BaseLayoutContainer>
  );
};

/**
 * Growing gives the box the height its siblings leave free. Without it the dots would stand at the
 * top.
 */
const styles = StyleSheet.create({ centre: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' } });
