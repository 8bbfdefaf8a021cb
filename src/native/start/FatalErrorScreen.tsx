/*
 * Shows an illustration and asks the user to reload the app, with no button or callback of its
 * own. App puts it before the version check and AppView, so a fatal error hides both.
 */
import { ErrorIllustration } from '@/legacy/svg/illustrations/ErrorIllustration';
import { Column } from '@/legacy/ui/layout/boxes';
import { Padding } from '@/legacy/ui/layout/Padding';
import { TranslatedBody, TranslatedLead } from '@/legacy/ui/typography/translatedTexts';

/** The end of this run of the app: only a new start helps. */
export function FatalErrorScreen() {
  return (
    <Column align="center" justify="center" role="alert">
      <ErrorIllustration />
      <Padding grow={0} paddingBottom={24} paddingTop={24}>
        <TranslatedBody align="center" translationId="global.errors.fatal.text.full" />
      </Padding>
      <TranslatedLead align="center" translationId="global.actions.reloadTheApp" />
    </Column>
  );
}
