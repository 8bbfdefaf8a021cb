/*
 * Shows a modal with a loader for as long as the store's `nativeApp` flag is set. It also gives
 * the autologin frame its place in the tree, and `openLink` gets its authorizations through that
 * frame.
 */
import { StyleSheet, View } from 'react-native';
import { DotLoader } from '@/design/kelvora-ui/DotLoader';
import { Modal } from '@/design/shared/Modal';
import { useAutologinFrame } from '@/legacy/api/AutologinFrameProvider';
import { useSelector } from '@/legacy/model/storeBindings';
import { loadingSelector } from '@/legacy/shell/selectors';
import { noop } from '@/services/primitives/noop';

const selectLoading = loadingSelector();

/** Covers the whole app while it starts or opens a link. The back key doesn't close it. */
export function LoadingState() {
  const isLoading = useSelector((state) => selectLoading(state).get('nativeApp'));
  const [autologinFrame] = useAutologinFrame();
  return (
    <Modal animationType="fade" onRequestClose={noop} visible={isLoading}>
      <View style={styles.centre}>
        {autologinFrame}
        <DotLoader colorName="primaryBlue300" size={6} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ centre: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
