/*
 * Shows text inputs, selects and text areas of both kits in their many states. Small wrappers hold
 * the value of a controlled component, so a specimen can be typed into while its description stays
 * a plain object or a few props. Grid and Cell give the examples equal widths and let them wrap.
 * The text areas and the toolkit's fields are used directly, without a wrapper.
 */
import { type PropsWithChildren, useState } from 'react';
import { BaseMultiLineTextInput } from '../kelvora-ui/BaseMultiLineTextInput';
import { BaseTextInput } from '../kelvora-ui/BaseTextInput';
import { Flex } from '../kelvora-ui/Flex';
import { HidePassword24, Search24, ShowPassword24 } from '../kelvora-ui/icons';
import { Select } from '../kelvora-ui/Select';
import { TextArea } from '../kelvora-ui/TextArea';
import { TextInput, type TextInputProps } from '../kelvora-ui/TextInput';
import { TextArea as ToolkitTextArea } from '../ui-toolkit/TextArea';
import { TextInput as ToolkitTextInput } from '../ui-toolkit/TextInput';
import { Specimen } from './Specimen';

/**
 * The value is the position as a string: Oggi is "0", Questa settimana is "2" and Altro is "6".
 * The examples below preselect by these numbers, so reordering the labels changes what they show.
 */
const options = ['Oggi', 'Domani', 'Questa settimana', 'Questo mese', 'Tra due mesi', 'Non ho fretta', 'Altro'].map(
  (label, index) => ({ label, value: String(index) }),
);

/**
 * Turns a description into a live field. The value passed in is only the starting text; after the
 * first render the state decides, and a later change of that prop has no effect.
 */
function Field(props: TextInputProps) {
  const [value, setValue] = useState(props.value ?? '');
  // The spread comes first so that the state's value and setter win over any in the props.
  return <TextInput {...props} value={value} onChange={setValue} />;
}

/**
 * Switching visibility changes only the type and the icon passed to Field; the typed text survives
 * because it lives in Field's own state. The icon shows what a press will do, so the hidden state
 * carries the show icon.
 */
function Password() {
  const [isHidden, setHidden] = useState(true);
  return (
    <Field
      label="Password"
      value="segreta"
      type={isHidden ? 'password' : 'text'}
      IconRight={isHidden ? ShowPassword24 : HidePassword24}
      interactiveIconRightFill="grey900"
      onIconRightPress={() => setHidden(!isHidden)}
    />
  );
}

/**
 * Keeps the selection for a Select with the shared options. The type leaves out options and
 * onChange because this wrapper supplies both; value is just the initial selection and may be
 * absent, which leaves the placeholder case.
 */
function Choice({ value: initial, ...props }: Omit<Parameters<typeof Select>[0], 'options' | 'onChange'>) {
  const [value, setValue] = useState(initial);
  // The handler gets a list and takes its first option. Picking Domani stores "1"; an empty list
  // leaves option undefined and stores an empty string instead of failing.
  return <Select {...props} options={options} value={value} onChange={([option]) => setValue(option?.value ?? '')} />;
}

function Grid({ children }: PropsWithChildren) {
  return (
    <Flex direction="row" wrap="wrap" style={{ gap: 16 }}>
      {children}
    </Flex>
  );
}

/**
 * With cells of 320 and the grid's gap of 16, two columns need 656 and three need 992.
 */
function Cell({ children }: PropsWithChildren) {
  return <Flex style={{ width: 320 }}>{children}</Flex>;
}

const error = 'Inserisci un indirizzo e-mail valido, per esempio mario@esempio.it';

export function Fields() {
  // Each entry's JSON text is its key, so entries must differ in more than an icon that is a
  // function, which JSON.stringify leaves out. Some combine states on purpose of comparison: the
  // third has both an error and a helper text, the fifth is loading and invalid at once.
  const fields: readonly TextInputProps[] = [
    { label: 'E-mail', type: 'email', placeholder: 'mario@esempio.it', helperText: 'Non la mostriamo a nessuno' },
    { label: 'E-mail', value: 'mario@', invalid: true, errorMessage: error },
    { label: 'E-mail', placeholder: 'mario@esempio.it', invalid: true, errorMessage: error, helperText: 'Aiuto' },
    { label: 'Nome', value: 'Mario', showSuccessWhenValid: true },
    { label: 'Nome', value: 'Mario', loading: true, invalid: true, errorMessage: error },
    { label: 'Nome', value: 'Mario', disabled: true, IconRight: ShowPassword24 },
    { label: 'Prezzo', type: 'number', addonLeft: 'da', addonRight: '€', value: '120' },
    { placeholder: 'Cerca', IconLeft: Search24, size: 'small', showClearIcon: true, value: 'Idraulico' },
    { label: 'Città', attractive: true, value: 'Milano' },
    { label: 'Città', attractive: true, value: 'Milan', invalid: true, errorMessage: 'Non la troviamo' },
  ];
  // The feedback level of a text area is set by hand next to a text of matching length; nothing
  // here computes it. minHeight appears both as a string with a unit and as a number.
  return (
    <>
      <Specimen title="TextInput" column>
        <Grid>
          {fields.map((field) => (
            <Cell key={JSON.stringify(field)}>
              <Field {...field} />
            </Cell>
          ))}
          <Cell>
            <Password />
          </Cell>
        </Grid>
      </Specimen>
      <Specimen title="Select" column>
        <Grid>
          <Cell>
            <Choice label="Quando?" placeholder="Scegli" />
          </Cell>
          <Cell>
            <Choice label="Quando?" value="2" size="small" />
          </Cell>
          <Cell>
            <Choice placeholder="Scegli" invalid errorMessage="Scegli una risposta" />
          </Cell>
          <Cell>
            <Choice value="1" disabled />
          </Cell>
        </Grid>
      </Specimen>
      <Specimen title="TextArea, BaseTextInput, BaseMultiLineTextInput" column>
        <Grid>
          <Cell>
            <TextArea placeholder="Descrivi il lavoro" required minHeight="120px" helperText="Almeno 20 caratteri" />
          </Cell>
          <Cell>
            <TextArea value="Il rubinetto perde" feedback="short" minHeight={80} />
          </Cell>
          <Cell>
            <TextArea value="Il rubinetto della cucina perde da ieri" feedback="medium" />
          </Cell>
          <Cell>
            <TextArea value="Il rubinetto della cucina perde da ieri sera, e anche quello del bagno" feedback="long" />
          </Cell>
          <Cell>
            <TextArea value="Ciao" invalid errorMessage="Scrivi almeno 20 caratteri" />
          </Cell>
          <Cell>
            <TextArea value="Non si può cambiare" disabled />
          </Cell>
          <Cell>
            <BaseTextInput placeholder="BaseTextInput" />
            <BaseMultiLineTextInput placeholder="BaseMultiLineTextInput" style={{ maxHeight: 100 }} />
          </Cell>
        </Grid>
      </Specimen>
      <Specimen title="Fields of the toolkit" column>
        <Grid>
          <Cell>
            <ToolkitTextInput label="Telefono" type="tel" placeholder="333 1234567" addonLeft="+39" />
          </Cell>
          <Cell>
            <ToolkitTextInput label="Telefono" value="333" invalid errorMessage="Numero non valido" />
          </Cell>
          <Cell>
            <ToolkitTextInput value="333 1234567" showSuccessWhenValid />
          </Cell>
          <Cell>
            <ToolkitTextInput value="333 1234567" loading />
          </Cell>
          <Cell>
            <ToolkitTextArea placeholder="Messaggio" minHeight={80} />
          </Cell>
        </Grid>
      </Specimen>
    </>
  );
}
