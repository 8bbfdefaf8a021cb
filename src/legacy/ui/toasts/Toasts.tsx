/*
 * Shows the toasts of the store as a stack of cards at the bottom left, or across the full width
 * in a small window. Each card reads its toast's fields and hands them to `ToastContent`; its
 * close button dispatches the removal, and the changed store then redraws the stack.
 */
import { StyleSheet } from 'react-native';
import { lightShadow } from '@/design/shared/platformStyles';
import type { ToastModel } from '../../model/slices/toasts';
import { useDispatch, useSelector } from '../../model/storeBindings';
import { Column, SafeArea } from '../layout/boxes';
import { useViewSize } from '../layout/useViewSize';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';
import type { TextValues } from '../typography/TranslationHoC';
import { ToastContent } from './ToastContent';
import { removeToast, toastsSelector } from './toastOperations';

/**
 * Made once for the module; created inside `Toasts`, it would be a new function on every render.
 */
const selectToasts = toastsSelector();

/** A component of its own, so that another toast leaves this one as it is. */
const ToastCard = ({ toast }: { toast: ToastModel }) => {
  const dispatch = useDispatch();
  return (
    <Column aria-live="polite" grow={0} role="alert" shrink={0} style={styles.card}>
      <ToastContent
        isClosable={toast.get('isClosable')}
        message={toast.get('message')}
        onClose={(id) => dispatch(removeToast(id))}
        replacements={toast.get('replacements').toObject() as TextValues}
        toastId={toast.get('id')}
        type={toast.get('type')}
      />
    </Column>
  );
};

/** The older screens' toasts over the lower part of the screen, the newest lowest. What lies beneath can still be used. */
export function Toasts() {
  // The keys below join id and type, so a toast that keeps its id but changes its type is mounted
  // anew.
  const toasts = useSelector(selectToasts);
  const { viewportIsSmallOnly } = useViewSize();
  return (
    <SafeArea align="flex-start" justify="flex-end" pointerEvents="box-none" style={styles.container}>
      <Column grow={0} pointerEvents="box-none" style={viewportIsSmallOnly ? styles.wide : styles.narrow}>
        {toasts.toList().map((toast) => (
          <ToastCard key={`${toast.get('id')}-${toast.get('type')}`} toast={toast} />
        ))}
      </Column>
    </SafeArea>
  );
}

/**
 * The container reaches from the top to 8 above the bottom edge, and its content is pushed to the
 * end. A card is 60 to 120 high and cuts off what exceeds that. Its `elevation` follows the spread
 * shadow, so 3 holds whatever the shadow brings.
 */
const styles = StyleSheet.create({
  narrow: { marginLeft: 8, width: 320 },
  wide: { width: '100%' },
  container: { bottom: 8, elevation: 210, left: 0, position: 'absolute', right: 0, top: 0, zIndex: 210 },
  card: {
    ...lightShadow(colors.blue900),
    backgroundColor: colors.white,
    borderRadius: radius,
    elevation: 3,
    marginTop: 16,
    maxHeight: 120,
    minHeight: 60,
    overflow: 'hidden',
  },
});
