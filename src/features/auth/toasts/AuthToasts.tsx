/*
 * Draws the toasts that the toolkit's provider holds, one card for each and in the provider's
 * order. It keeps no list of its own, so a toast disappears when the provider drops it.
 */
import { StyleSheet } from 'react-native';
import { SafeArea } from '@/design/ui-toolkit/SafeArea';
import { useToasts } from '@/design/ui-toolkit/ToastsProvider';
import { useViewportSize } from '@/services/view-helpers/useViewportSize';
import { ToastCard } from './ToastCard';

/** The classic pages' toasts, over the page and open to touches beside them. */
export const AuthToasts = () => {
  const { toasts } = useToasts();
  const { viewportIsMedium } = useViewportSize();
  return (
    <SafeArea justify="flex-end" pointerEvents="box-none" style={[styles.overlay, viewportIsMedium && styles.narrow]}>
      {toasts.map(({ id, message, type }) => (
        <ToastCard key={id} message={message} type={type} />
      ))}
    </SafeArea>
  );
};

/**
 * Both styles apply where `viewportIsMedium` holds: clearing `right` leaves the overlay held by
 * its left edge, 320 wide.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, elevation: 210, zIndex: 210 },
  narrow: { right: undefined, width: 320 },
});
