/*
 * Lays out the phone form as a dialog's scrollable body with the actions beneath it. It holds no
 * state: the submit handler and the two progress flags come from the form binding, the look from
 * the caller. The actions stand outside the form wrapper, so the confirm button calls
 * `handleSubmit` itself, the same handler that the wrapper gets.
 */
import { fields } from '../../constants/fields';
import { returnKeyTypes } from '../../constants/inputTypes';
import { DefaultButton, PrimaryButton } from '../buttons/buttons';
import { DialogTitle } from '../dialogs/dialogTexts';
import { DialogActionsBordered, DialogBodyScrollable } from '../dialogs/sections';
import type { FormBinding } from '../forms/wiring/FormHoC';
import { FormWrapper } from '../forms/wiring/FormWrapper';
import { Column } from '../layout/boxes';
import { type ColorName, colors } from '../theme/colors';
import { TranslatedBody, TranslatedLead } from '../typography/translatedTexts';
import { Phone } from './Phone';

/**
 * What a caller may choose, shared by both designs of the form. The second one takes no notice of
 * the two colours.
 */
export type EditPhoneLook = {
  /** Whether there is a way back, which `goBack` takes. */
  cancelButton?: boolean;
  dialogActionsBackgroundColor?: ColorName;
  dialogBodyBackgroundColor?: ColorName;
  /**
   * Reached only through the back button, so it does nothing without `cancelButton`.
   */
  goBack?: () => void;
  /** Has the server judge the number that the form begins with. */
  shouldAsyncValidateOnMount?: boolean;
};

/**
 * `shouldAsyncValidateOnMount` has no default here: left out, it reaches `Phone` as undefined, and
 * the default of true there takes over.
 */
export const EditPhoneClassicView = ({
  asyncValidating,
  cancelButton = false,
  dialogActionsBackgroundColor = 'white',
  dialogBodyBackgroundColor = 'white',
  form,
  goBack,
  handleSubmit,
  shouldAsyncValidateOnMount,
  submitting,
}: EditPhoneLook & FormBinding) => {
  // Turns both buttons off while the number is being checked or sent, so that nobody leaves or
  // confirms twice halfway. `as const` keeps `type` a literal instead of a plain string.
  const button = { disabled: asyncValidating || submitting, type: 'button' } as const;
  return (
    <>
      <DialogBodyScrollable backgroundColor={colors[dialogBodyBackgroundColor]} withBottomPadding={false}>
        <FormWrapper onSubmit={handleSubmit}>
          <DialogTitle translationId="domain.phones.edit.extended" />
          <TranslatedBody align="center" secondary translationId="domain.phones.add.extended.first" />
          <TranslatedBody align="center" secondary translationId="domain.phones.add.extended.second" />
          <Column grow={0} shrink={0} style={{ paddingTop: 16 }}>
            <Phone
              autoSubmit
              form={form}
              labelId=""
              name={fields.PHONE_NUMBER}
              returnKeyType={returnKeyTypes.GO}
              shouldAsyncValidateOnMount={shouldAsyncValidateOnMount}
            />
          </Column>
        </FormWrapper>
      </DialogBodyScrollable>
      <DialogActionsBordered backgroundColor={colors[dialogActionsBackgroundColor]}>
        {cancelButton && (
          <Column basis="50%" grow={0} style={{ paddingRight: 8 }}>
            <DefaultButton {...button} onClick={goBack}>
              <TranslatedLead translationId="global.actions.back" />
            </DefaultButton>
          </Column>
        )}
        <Column basis="50%" grow={0}>
          <PrimaryButton {...button} onClick={handleSubmit}>
            <TranslatedLead translationId="global.actions.confirm" />
          </PrimaryButton>
        </Column>
      </DialogActionsBordered>
    </>
  );
};
