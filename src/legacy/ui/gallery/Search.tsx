/*
 * Shows the search fields that offer suggestions, the email fields and the sticky layout. The
 * sections are wrapped in falling stacking levels so that an open list can cover the section after
 * it. What either search bar reports is turned into text and kept in one state value, which
 * appears both below the bars and as the heading of the sticky example.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fields } from '../../constants/fields';
import { forms } from '../../constants/forms';
import { inputTypes, returnKeyTypes } from '../../constants/inputTypes';
import { Form } from '../../forms/Form';
import { validateMandatoryField } from '../../utils/validators';
import { FormGroup } from '../forms/FormGroup';
import { FieldError } from '../forms/input/FieldError';
import { Input } from '../forms/input/Input';
import { Column } from '../layout/boxes';
import { Email } from '../search/email/Email';
import { EmailWithSuggestions } from '../search/email/EmailWithSuggestions';
import { LocationAutocomplete } from '../search/location/LocationAutocomplete';
import { SearchBar } from '../search/SearchBar';
import { StickyLayout, StickyLayoutElement } from '../search/StickyLayout';
import { SearchBar as Template } from '../search/template/SearchBar';
import { Body, Heading } from '../typography/texts';
import { Specimen } from './Specimen';

/**
 * Indexes start at 0, so the labels run from "Servizio 1" to "Servizio 12". They are all
 * different, which lets each one serve as its own React key.
 */
const rows = Array.from({ length: 12 }, (_, index) => `Servizio ${index + 1}`);

/**
 * Spread into both the autocomplete and its FieldError, so that input and message refer to the
 * same form and field.
 */
const address = { form: forms.SETTINGS_LOCATION, name: fields.ACTIVITY_ADDRESS };
const signup = forms.COMPANY_SIGNUP;

/** On iPhones a list of suggestions lies over what follows, provided that its surroundings do. */
const Raised = ({ children, level }: PropsWithChildren<{ level: number }>) => (
  <Column grow={0} shrink={0} style={{ zIndex: level }}>
    {children}
  </Column>
);

/**
 * Levels 3, 2 and 1 fall from top to bottom, because with equal levels the later section would be
 * painted over a list hanging from the earlier one. The 11 around SearchBar competes only with its
 * siblings inside that section, not with the 3 and 2 outside, since a parent with its own level is
 * stacked as a whole.
 */
export const Search = () => {
  const [choice, setChoice] = useState('–');
  // Accepts any object, so both bars can share it whatever the shape of their results. React can't
  // render a plain object as a child, hence the conversion: an object with id 1 is shown as
  // {"id":1}.
  const showChoice = (chosen: object) => setChoice(JSON.stringify(chosen));
  // The address is checked in two steps. A result from the mandatory check is returned as it is;
  // only when that is null or undefined does GEOCODE_VALIDITY decide, and nothing but the exact
  // string 'VALID' passes. A filled-in address without that mark therefore gets the invalidAddress
  // error. Further down, the null among the children of StickyLayout renders nothing, but code
  // that walks those children meets it.
  return (
    <>
      <Raised level={3}>
        <Specimen column title="LocationAutocomplete">
          <Form form={address.form}>
            <LocationAutocomplete
              {...address}
              placeholderId="searchbar.generic.placeholder"
              suggestionsLabelId="searchbar.generic.suggestion.address"
              validate={(value, values) =>
                validateMandatoryField(value) ??
                (values.get(fields.GEOCODE_VALIDITY) === 'VALID'
                  ? undefined
                  : { id: 'global.forms.errors.invalidAddress' })
              }
            />
            <FieldError {...address} />
          </Form>
        </Specimen>
      </Raised>
      <Raised level={2}>
        <Specimen column title="EmailWithSuggestions, Email">
          <Form form={signup} initialValues={{ other: 'bad' }}>
            <Raised level={1}>
              <FormGroup>
                <EmailWithSuggestions
                  form={signup}
                  name={fields.EMAIL}
                  returnKeyType={returnKeyTypes.NEXT}
                  shouldAsyncValidateInput
                  suggestionId="global.forms.email.suggestion"
                  validate={validateMandatoryField}
                />
              </FormGroup>
            </Raised>
            <Input
              form={signup}
              name={fields.PHONE_NUMBER}
              placeholderId="global.forms.phone.placeholder"
              type={inputTypes.TEL}
            />
            <Email form={signup} name="other" returnKeyType={returnKeyTypes.DONE} shouldAsyncValidateInput />
          </Form>
        </Specimen>
      </Raised>
      <Raised level={1}>
        <Specimen column title="SearchBar">
          <Raised level={11}>
            <SearchBar onSearch={showChoice} />
          </Raised>
          <Template
            borderColor="blue100"
            fieldName="service"
            formName={forms.TAGS}
            initialValue="idraulico"
            onSearch={showChoice}
            placeholderId="global.actions.search"
            routeDomain="suggestions"
            routeName="SERVICES"
            suggestionsLabelId="searchbar.generic.suggestion.service"
          />
          <Body>{choice}</Body>
        </Specimen>
      </Raised>
      <Specimen column title="StickyLayout">
        <View style={styles.page}>
          <StickyLayout>
            <Heading>{choice}</Heading>
            {null}
            <StickyLayoutElement style={styles.sticky}>
              <Body>{rows.length}</Body>
            </StickyLayoutElement>
            {rows.map((row) => (
              <Body key={row}>{row}</Body>
            ))}
          </StickyLayout>
        </View>
      </Specimen>
    </>
  );
};

/**
 * The fixed height bounds the sticky example, which would otherwise grow with its twelve rows and
 * leave nothing to scroll. The white background keeps rows that pass under the sticky element from
 * showing through.
 */
const styles = StyleSheet.create({ page: { height: 160 }, sticky: { backgroundColor: 'white' } });
