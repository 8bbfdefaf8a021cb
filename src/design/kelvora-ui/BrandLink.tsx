/*
 * Wraps the logo in the host's own link to "/" and gives it a translated name for screen readers.
 */
import { View } from 'react-native';
import { Logo } from './Logo';
import type { HostLink } from './PillLink';
import { useTranslation } from './translations';

/** The wordmark, which leads home. */
export function BrandLink({ Link }: { Link: HostLink }) {
  const name = useTranslation({ id: 'generic.tarvelino' });
  return (
    <Link to="/">
      <View role="img" aria-label={name}>
        <Logo />
      </View>
    </Link>
  );
}
