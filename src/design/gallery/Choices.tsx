/*
 * Shows checkboxes, radios, their groups and the calendars of both kits. One table of components
 * is run through the same set of states, so the kits can be compared side by side. Single controls
 * and groups start from defaultChecked and keep their own choice, while the calendars and the text
 * field inside a radio are controlled by state held here.
 */
import { useState } from 'react';
import { CalendarDaily } from '../kelvora-ui/CalendarDaily';
import { CalendarMonthly } from '../kelvora-ui/CalendarMonthly';
import { Checkbox } from '../kelvora-ui/Checkbox';
import { CheckboxGroup } from '../kelvora-ui/CheckboxGroup';
import { Flex } from '../kelvora-ui/Flex';
import { Radio } from '../kelvora-ui/Radio';
import { RadioGroup } from '../kelvora-ui/RadioGroup';
import { CalendarDaily as ToolkitCalendarDaily } from '../ui-toolkit/CalendarDaily';
import { CalendarMonthly as ToolkitCalendarMonthly } from '../ui-toolkit/CalendarMonthly';
import { Checkbox as ToolkitCheckbox } from '../ui-toolkit/Checkbox';
import { Radio as ToolkitRadio } from '../ui-toolkit/Radio';
import { RadioGroup as ToolkitRadioGroup } from '../ui-toolkit/RadioGroup';
import { TextInput as ToolkitTextInput } from '../ui-toolkit/TextInput';
import { Specimen } from './Specimen';

/**
 * The names serve as key, value and caption in both groups, so they must stay distinct. The
 * checkbox group preselects Muratore by its text, so renaming that entry means changing
 * defaultChecked too.
 */
const services = ['Idraulico', 'Elettricista', 'Muratore'];

/**
 * The key becomes the specimen's title, and the specimens follow the order written here. Each
 * component has to accept the same props, namely defaultChecked, size, invalid and disabled, since
 * one block of markup draws eight examples of each.
 */
const controls = {
  Checkbox,
  Radio,
  'Checkbox of the toolkit': ToolkitCheckbox,
  'Radio of the toolkit': ToolkitRadio,
};

const texts = {
  on: 'Scelto',
  off: 'Da scegliere',
  small: 'Piccolo',
  wrong: 'Sbagliato',
  disabled: 'Non disponibile',
  long: 'Accetto che i miei dati siano usati per trovare un professionista nella mia zona, anche per telefono',
};

/**
 * Both daily calendars share one value and both monthly ones share another, so a pick in one kit
 * shows up in its counterpart.
 */
function Calendars() {
  const [day, setDay] = useState('');
  const [month, setMonth] = useState('');
  // Each calendar has a fixed width of 343 and the gap is 16, so two fit side by side from 702 and
  // all four from 1420; below that the row wraps.
  return (
    <Specimen title="Calendars" column>
      <Flex direction="row" wrap="wrap" align="flex-start" style={{ gap: 16 }}>
        <Flex style={{ width: 343 }}>
          <CalendarDaily value={day} onChange={setDay} />
        </Flex>
        <Flex style={{ width: 343 }}>
          <CalendarMonthly value={month} onChange={setMonth} />
        </Flex>
        <Flex style={{ width: 343 }}>
          <ToolkitCalendarDaily value={day} onChange={setDay} wrapperKind="none" />
        </Flex>
        <Flex style={{ width: 343 }}>
          <ToolkitCalendarMonthly value={month} onChange={setMonth} />
        </Flex>
      </Flex>
    </Specimen>
  );
}

export function Choices() {
  // Typing here renders all of Choices again, yet the boxes above keep their checks, because their
  // component references and keys do not change.
  const [other, setOther] = useState('');
  // Each choice repeats the name of its group, and the three groups use different names, which
  // keeps their selections apart.
  return (
    <>
      {Object.entries(controls).map(([title, Control]) => (
        <Specimen key={title} title={title}>
          <Control defaultChecked>{texts.on}</Control>
          <Control>{texts.off}</Control>
          <Control size="small" defaultChecked>
            {texts.small}
          </Control>
          <Control invalid>{texts.wrong}</Control>
          <Control invalid defaultChecked>
            {texts.wrong}
          </Control>
          <Control disabled>{texts.disabled}</Control>
          <Control disabled defaultChecked>
            {texts.disabled}
          </Control>
          <Flex style={{ width: 300 }}>
            <Control>{texts.long}</Control>
          </Flex>
        </Specimen>
      ))}
      <Specimen title="CheckboxGroup, RadioGroup" column>
        <CheckboxGroup name="services" defaultChecked={['Muratore']}>
          {services.map((service) => (
            <Checkbox key={service} name="services" value={service}>
              {service}
            </Checkbox>
          ))}
        </CheckboxGroup>
        <RadioGroup name="service">
          {services.map((service) => (
            <Radio key={service} name="service" value={service}>
              {service}
            </Radio>
          ))}
        </RadioGroup>
        <ToolkitRadioGroup name="reason" defaultChecked="other">
          <ToolkitRadio name="reason" value="price">
            {services[0]}
          </ToolkitRadio>
          <ToolkitRadio name="reason" value="other" align="center">
            <ToolkitTextInput size="small" placeholder="Altro" value={other} onChange={setOther} showClearIcon />
          </ToolkitRadio>
        </ToolkitRadioGroup>
      </Specimen>
      <Calendars />
    </>
  );
}
