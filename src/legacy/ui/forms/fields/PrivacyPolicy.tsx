/*
 * Draws the mandatory consent, a checkbox whose label is a sentence with two links in it. The
 * links' targets come from the store, looked up by the names of the pages, and open outside the
 * app. Pressing a link leaves the box as it was, so only a press on the box itself gives consent.
 * The error below follows the same field name as the box.
 */
import { fields } from '../../../constants/fields';
import type { FormName } from '../../../constants/forms';
import { pagesRouteSelector } from '../../../model/selectors/staticPages';
import { useSelector } from '../../../model/storeBindings';
import { staticPages } from '../../../routes/routeConstants';
import { Column } from '../../layout/boxes';
import { NavLink } from '../../links/NavLink';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { Translation } from '../../typography/Translation';
import { BodySmall } from '../../typography/texts';
import { TranslatedBodySmall } from '../../typography/translatedTexts';
import { FieldError } from '../input/FieldError';
import { Checkbox } from '../options/Checkbox';
import { Space } from '../Space';
import { validateRequiredCheckbox } from '../validation/validateRequiredCheckbox';

/** Opens a page outside of the app, from within a text. */
export const PolicyLink = ({ to, translationId }: { to: string; translationId: string }) => (
  <NavLink external isInsideTypography to={to}>
    <TranslatedBodySmall accent bold link translationId={translationId} />
  </NavLink>
);

/**
 * Made once for the module, so that no render has to build a selector of its own.
 */
const selectPage = pagesRouteSelector();

/** The consent that nobody can do without. */
export const PrivacyPolicy = DisplayNameHoC('Organisms.Form.PrivacyPolicy')(({ form }: { form: FormName }) => {
  // The page's name goes in and the target for `PolicyLink` comes out, so a route that changes in
  // the store also changes the link.
  const termsAndConditions = useSelector((state) => selectPage(state, { name: staticPages.TERMS_AND_CONDITIONS }));
  const privacyPolicy = useSelector((state) => selectPage(state, { name: staticPages.PRIVACY_POLICY }));
  // The sentence consists of four translations, text and link in turn, so their order is the same
  // in every language. JSX drops the line breaks between elements, and without each `Space` the
  // words would run together.
  return (
    <Column grow={0} shrink={0}>
      <Checkbox name={fields.PRIVACY_POLICY} validate={validateRequiredCheckbox}>
        <BodySmall>
          <Translation id="global.forms.privacyPolicyCheckbox.first" />
          <Space />
          <PolicyLink to={termsAndConditions} translationId="global.forms.privacyPolicyCheckbox.second" />
          <Space />
          <Translation id="global.forms.privacyPolicyCheckbox.third" />
          <Space />
          <PolicyLink to={privacyPolicy} translationId="global.forms.privacyPolicyCheckbox.fourth" />
        </BodySmall>
      </Checkbox>
      <FieldError form={form} name={fields.PRIVACY_POLICY} />
    </Column>
  );
});
