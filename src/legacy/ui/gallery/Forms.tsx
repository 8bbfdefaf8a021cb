/*
 * Shows the form controls at work in two forms of the store. `Signup` is a complete form: the
 * return key leads through its fields, its email has an asynchronous check, and a submission adds
 * a toast. `Choices` gathers further controls in a plain `Form` under another name, so that the
 * values of the two stay apart. `Forms` draws both and then the pieces that need no form. A store
 * has to be provided above, since the dispatching and the forms depend on it.
 */
import { Map } from 'immutable';
import { View } from 'react-native';
import { fields } from '../../constants/fields';
import { forms } from '../../constants/forms';
import { inputTypes, returnKeyTypes } from '../../constants/inputTypes';
import { Form } from '../../forms/Form';
import { useDispatch } from '../../model/storeBindings';
import { validateMandatoryField } from '../../utils/validators';
import { PrimaryButton } from '../buttons/buttons';
import { BorderRadius } from '../forms/BorderRadius';
import { FormGroup } from '../forms/FormGroup';
import { EmailContactPolicy } from '../forms/fields/EmailContactPolicy';
import { FullName } from '../forms/fields/FullName';
import { Password } from '../forms/fields/Password';
import { PrivacyPolicy } from '../forms/fields/PrivacyPolicy';
import { Select } from '../forms/fields/Select';
import { Textarea } from '../forms/fields/Textarea';
import { ContextualMessageError } from '../forms/input/ContextualMessageError';
import { FieldAsyncValidateActions } from '../forms/input/FieldActions';
import { FieldError } from '../forms/input/FieldError';
import { FieldLabel } from '../forms/input/FieldLabel';
import { FieldSuggestion } from '../forms/input/FieldSuggestion';
import { getFormInputValue } from '../forms/input/getFormInputValue';
import { Input } from '../forms/input/Input';
import { InputView } from '../forms/input/InputView';
import { autoComplete } from '../forms/input/inputVocabulary';
import { Checkbox, Switch } from '../forms/options/Checkbox';
import { CheckboxGroup } from '../forms/options/CheckboxGroup';
import type { FillableProps } from '../forms/options/GroupOption';
import { Radio } from '../forms/options/Radio';
import { RadioGroup } from '../forms/options/RadioGroup';
import { FieldCounter } from '../forms/textarea/FieldCounter';
import { asyncValidateEmail } from '../forms/validation/asyncValidators';
import { validateEmail } from '../forms/validation/serverValidation';
import { type AsyncChange, type FormBinding, FormHoC } from '../forms/wiring/FormHoC';
import { FormTabIndexHoC, type TabIndex } from '../forms/wiring/FormTabIndexHoC';
import { FormWrapper } from '../forms/wiring/FormWrapper';
import { ReduxFormTextInput } from '../forms/wiring/ReduxFormTextInput';
import { Row } from '../layout/boxes';
import { useToasts } from '../toasts/useToasts';
import { Body, BodySmall } from '../typography/texts';
import { TranslatedBody } from '../typography/translatedTexts';
import { Specimen } from './Specimen';

/**
 * A control with a `form` prop has to get the name of the form around it. `ReduxFormTextInput`,
 * for one, uses that name when the return key is pressed, to look up the field's validation and to
 * submit, so a wrong name would act on another form.
 */
const signup = forms.MERCHANT_SIGNUP;
const choices = forms.REQUEST_MAKER;

/**
 * Derived from the `action` that `asyncValidateEmail` accepts, so the prop of the host follows a
 * change of that signature.
 */
type SignupProps = { validateEmail: Parameters<typeof asyncValidateEmail>[0]['action'] };

/**
 * `handleSubmit` and `submitting` come from `useForm` by way of `FormHoC`, the other two from
 * `FormTabIndexHoC`. The button needs `handleSubmit` as well as the wrapper, because `FormWrapper`
 * drops its `onSubmit`.
 */
const SignupFields = ({
  handleSubmit,
  onGetInput,
  onSubmitEditing,
  submitting,
}: FormBinding & SignupProps & TabIndex) => {
  // Spread into the name, email and password fields. `onGetInput` records each input by name in a
  // `Map`, which keeps the order of first insertion, and `onSubmitEditing` focuses the next
  // recorded input that is still drawn. After the email that is the password. A field without
  // these props would be left out of the chain.
  const field = { form: signup, innerRef: onGetInput, onSubmitEditing };
  return (
    <FormWrapper onSubmit={handleSubmit}>
      <FormGroup>
        <FullName {...field} returnKeyType={returnKeyTypes.NEXT} />
      </FormGroup>
      <FormGroup>
        <FieldLabel htmlFor={fields.EMAIL} translationId="global.forms.email.label" />
        <Input
          {...field}
          name={fields.EMAIL}
          placeholderId="global.generic.email"
          returnKeyType={returnKeyTypes.NEXT}
          Right={FieldAsyncValidateActions}
          shouldAsyncValidateInput
          type={inputTypes.EMAIL}
          validate={validateMandatoryField}
        />
        <FieldError form={signup} name={fields.EMAIL} shouldAsyncValidateInput />
        <FieldSuggestion translationId="global.forms.email.suggestion" />
      </FormGroup>
      <FormGroup>
        <Password
          {...field}
          autoComplete={autoComplete.NEW_PASSWORD}
          autoSubmit
          name={fields.PASSWORD}
          returnKeyType={returnKeyTypes.GO}
          showForgotPassword
          showPasswordCheckbox
        />
      </FormGroup>
      <PrivacyPolicy form={signup} />
      <EmailContactPolicy form={signup} validate={() => undefined} />
      <PrimaryButton loading={submitting} onClick={handleSubmit}>
        <TranslatedBody translationId="global.actions.confirm" />
      </PrimaryButton>
    </FormWrapper>
  );
};

/**
 * `FormTabIndexHoC` stands outside, and `FormHoC` hands its two callbacks on to `SignupFields`
 * with the other props of the host. `Signup` passes no `onSubmitEditing` of its own, so the return
 * key moves the focus instead of calling the host.
 */
const SignupForm = FormTabIndexHoC(
  FormHoC({
    asyncChangeFields: [fields.EMAIL],
    // The annotation is what tells the compiler which host props the validator reads, and so
    // `SignupFields` has to accept `validateEmail`. The validator itself knows nothing of the
    // store: it reaches it only through that prop. `fieldName` selects the value to check from
    // `values`.
    asyncValidate: ({ fieldName, props, values }: AsyncChange<SignupProps>) =>
      asyncValidateEmail({ action: props.validateEmail, fieldName, value: values.get(fieldName) }),
    form: signup,
  })(SignupFields),
);

const Signup = () => {
  const dispatch = useDispatch();
  const { addSuccessToast } = useToasts();
  // `validateEmail` has to return what `dispatch` gives back, because that is the outcome
  // `asyncValidateEmail` receives from its `action`. `onSubmit` sends nothing anywhere; it only
  // adds a toast.
  return (
    <SignupForm
      onSubmit={() => addSuccessToast({ message: 'toasts.phones.change.success.generic' })}
      validateEmail={(email) => dispatch(validateEmail(email))}
    />
  );
};

/**
 * Options of the groups are Immutable maps, hence the `get('id')` and `get('label')` below. One
 * text serves as both: 'Altro' gives a map whose id and label are 'Altro', and `Label` compares
 * with that very text to add its input.
 */
const option = (id: string) => Map({ id, label: id });
/**
 * `map` also passes the index and the array, which `option` ignores.
 */
const groupOptions = ['Idraulico', 'Elettricista', 'Altro'].map(option);
/**
 * Covers three kinds of option: a text given directly, a disabled one, and one whose text comes
 * from a `translationId`. The select named 'locked' gets `slice(0, 1)`, which leaves 'Gennaio'
 * alone.
 */
const selectOptions = [
  { translation: 'Gennaio', value: '1' },
  { translation: 'Febbraio', value: '2' },
  { disabled: true, translation: 'Marzo', value: '3' },
  { translationId: 'global.actions.close', value: '4' },
];
/**
 * `minLength` only fills in the message. The comparison in the `validate` of the description and
 * the `min` of its counter repeat the 60, so the three have to change together. A text of 59
 * characters gives this error, one of 60 doesn't. An undefined value would give it too, as
 * `String(undefined)` has 9 characters.
 */
const tooShort = { id: 'global.forms.errors.lowerThan', values: { minLength: 60 } };
const long = 'Una risposta lunga, che non sta su una riga sola del telefono e quindi continua sulla riga che segue.';

/** The label of an option, with a text field in the last one. */
const Label = ({ checked, label, onItemChange, value }: Partial<FillableProps> & { label: string }) => (
  <View>
    <Body accent={checked}>{label}</Body>
    {label === 'Altro' && (
      <InputView
        inputHeight={40}
        name={label}
        onChange={(event) => onItemChange?.(getFormInputValue(event))}
        placeholder="Quale?"
        type={inputTypes.TEXT}
        value={value}
      />
    )}
  </View>
);

/**
 * Uses `Form` directly, so the area that closes the keyboard, which `FormHoC` adds, is absent, and
 * there is no `onSubmit`. Controls with the same `name` share one value: the three radios hold a
 * single answer, and the twelve inputs named 'sizes', four heights by three font sizes, all edit
 * the same text. `initialValues` sets the disabled checkbox to true from the start, since the user
 * can't tick it.
 */
const Choices = () => (
  <Form form={choices} initialValues={{ disabled: true }}>
    <Specimen column title="Radio">
      {['Sì', 'No'].map((answer) => (
        <Radio key={answer} name="radio" translation={answer}>
          <Body>{answer}</Body>
        </Radio>
      ))}
      <Radio alignTop name="radio" translation={long}>
        <Body>{long}</Body>
      </Radio>
    </Specimen>
    <Specimen column title="RadioGroup, CheckboxGroup">
      {groupOptions.map((each) => (
        <RadioGroup key={each.get('id')} name="radioGroup" option={each}>
          <Label label={each.get('label')} />
        </RadioGroup>
      ))}
      {groupOptions.map((each) => (
        <CheckboxGroup key={each.get('id')} checkbox={each} name="checkboxGroup">
          <Label label={each.get('label')} />
        </CheckboxGroup>
      ))}
    </Specimen>
    <Specimen column title="Switch, disabled options">
      <Switch name="switch">
        <BodySmall>{long}</BodySmall>
      </Switch>
      <Checkbox disabled name="disabled">
        <Body>{long}</Body>
      </Checkbox>
    </Specimen>
    <Specimen column title="Select">
      <Select label="Mese" name="month" options={selectOptions} required={false} />
      <Select name="locked" options={selectOptions.slice(0, 1)} />
    </Specimen>
    <Specimen column title="Textarea, FieldCounter">
      <Textarea
        labelId="global.forms.description.label"
        name={fields.DESCRIPTION}
        placeholderId="global.forms.description.placeholder"
        validate={(value) => (String(value).length < 60 ? tooShort : undefined)}
      />
      <Row grow={0}>
        <FieldError form={choices} name={fields.DESCRIPTION} />
        <FieldCounter form={choices} inputName={fields.DESCRIPTION} min={60} />
      </Row>
      <Textarea basis="auto" disabled name="growing" placeholder={long} />
    </Specimen>
    <Specimen column title="Input">
      {([32, 40, 50, 60] as const).map((inputHeight) => (
        <Row key={inputHeight} grow={0} style={{ gap: 8 }}>
          {(['SMALL', 'MEDIUM', 'LARGE'] as const).map((inputFontSize) => (
            <Input
              key={inputFontSize}
              form={choices}
              inputFontSize={inputFontSize}
              inputHeight={inputHeight}
              name="sizes"
              placeholder="Aggiungi"
              type={inputTypes.TEXT}
            />
          ))}
        </Row>
      ))}
      <Input form={choices} name="readOnly" placeholder="+39" readOnly type={inputTypes.TEXT} />
    </Specimen>
    <Specimen column title="ReduxFormTextInput">
      <ReduxFormTextInput
        addonLeft="+39"
        form={choices}
        label="Telefono"
        name={fields.PHONE_NUMBER}
        type="tel"
        validate={validateMandatoryField}
      />
    </Specimen>
  </Form>
);

/**
 * `Choices` brings its own specimens and so isn't wrapped in one, unlike `Signup`. The last
 * specimen stands outside both forms, so only pieces that work without a surrounding form belong
 * there.
 */
export const Forms = () => (
  <>
    <Specimen column title="A form: FullName, Input, Password, PrivacyPolicy, EmailContactPolicy">
      <Signup />
    </Specimen>
    <Choices />
    <Specimen column title="ContextualMessageError, BorderRadius">
      <ContextualMessageError>
        <BodySmall>{long}</BodySmall>
      </ContextualMessageError>
      <BorderRadius borderColor="lightBlue900" borderSize={1} topLeft={8}>
        <Body>{long}</Body>
      </BorderRadius>
    </Specimen>
  </>
);
