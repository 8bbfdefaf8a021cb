/*
 * Tells the user that this version is no longer supported and offers a button that opens the
 * store's page. App renders it only once the configuration is there and its minimum version is
 * above the app's own, because the address comes from that configuration. Both the address and the
 * hint at the bottom depend on weAreInAndroid, so they have to change together.
 */
import { weAreInAndroid } from '@/legacy/environment/environment';
import type { appConfigSelector } from '@/legacy/shell/selectors';
import { NotificationAlertIllustration } from '@/legacy/svg/illustrations/NotificationAlertIllustration';
import { PrimaryButton } from '@/legacy/ui/buttons/buttons';
import { Column } from '@/legacy/ui/layout/boxes';
import { Padding } from '@/legacy/ui/layout/Padding';
import { openExternalUrl } from '@/legacy/ui/tap/openExternalUrl';
import { TranslatedBodySmall, TranslatedHeading, TranslatedLead } from '@/legacy/ui/typography/translatedTexts';

/**
 * The selector comes from a factory, hence two ReturnTypes: the first gives the selector, the
 * second its value. NonNullable drops the case of a configuration not yet loaded, which App rules
 * out before rendering.
 */
type AppConfig = NonNullable<ReturnType<ReturnType<typeof appConfigSelector>>>;

/** What an app shows that the servers no longer support: the way to the store's page with the new one. */
export function BreakingScreen({ config }: { config: AppConfig }) {
  const url = config.get(weAreInAndroid ? 'androidAppStoreURL' : 'iosAppStoreURL');
  return (
    <Column style={{ paddingHorizontal: 24 }}>
      <Column align="center" justify="center">
        <Padding grow={0} paddingBottom={24} paddingTop={24} shrink={0}>
          <NotificationAlertIllustration />
        </Padding>
        <TranslatedHeading align="center" translationId="global.errors.fatal.text.downloadNewApp" />
        <TranslatedHeading align="center" translationId="global.errors.fatal.text.versionNotSupported" />
        <Padding grow={0} paddingBottom={24} paddingTop={24} shrink={0}>
          <PrimaryButton onClick={() => openExternalUrl({ targetIsBlank: false, url })}>
            <TranslatedLead translationId="global.errors.fatal.cta.reload" />
          </PrimaryButton>
        </Padding>
      </Column>
      <Padding grow={0} paddingBottom={32} paddingTop={24} shrink={0}>
        <TranslatedBodySmall
          align="center"
          secondary
          translationId={`global.errors.fatal.text.${weAreInAndroid ? 'goToPlayStore' : 'goToAppStore'}`}
        />
      </Padding>
    </Column>
  );
}
