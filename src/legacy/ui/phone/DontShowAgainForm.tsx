/*
 * Draws a form with a single checkbox, whose answer is kept in the `BLACKLIST` field of the form
 * that the caller names. The checkbox is exported by itself too, for use inside another form.
 */
import type { ComponentType } from 'react';
import { fields } from '../../constants/fields';
import type { FormName } from '../../constants/forms';
import { Checkbox } from '../forms/options/Checkbox';
import { FormHoC } from '../forms/wiring/FormHoC';
import { FormWrapper } from '../forms/wiring/FormWrapper';
import { Column } from '../layout/boxes';
import { TranslatedBodySmall } from '../typography/translatedTexts';

/**
 * Passes on a field name but no form, so the form around it has to supply that.
 */
export const DontShowAgainCheckbox = () => (
  <Column>
    <Checkbox name={fields.BLACKLIST}>
      <TranslatedBodySmall translationId="global.actions.blackList" />
    </Checkbox>
  </Column>
);

/** Its answer stays in the store when the form goes, for whoever shows the thing in question. */
export const DontShowAgainForm: ComponentType<{ form: FormName }> = FormHoC({ destroyOnUnmount: false })(() => (
  <FormWrapper align="center" justify="center">
    <Column>
      <DontShowAgainCheckbox />
    </Column>
  </FormWrapper>
));
