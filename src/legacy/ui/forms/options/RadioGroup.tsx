import { isMap, Map } from 'immutable';
import { optionTypes } from '../../../constants/inputTypes';
import { useField } from '../../../forms/useField';
import { GroupOption, type GroupProps, type OptionRecord } from './GroupOption';

type Answer = Map<string, string>;

const noAnswer: Answer = Map();

/**
 * One option of a question with one answer; all options of the question share a name. The field holds the chosen
 * option's `id` and, as `value`, what was last typed beside any of them.
 */
export const RadioGroup = ({ children, name, option, ...options }: GroupProps & { option: OptionRecord }) => {
  const field = useField(name, options);
  const answer = isMap(field.input.value) ? (field.input.value as Answer) : noAnswer;
  const id = option.get('id');
  const checked = answer.get('id') === id;

  const getNext = (text?: string): Answer | undefined => {
    if (checked && text === undefined) return undefined;
    if (checked && text === '') return noAnswer;
    const chosen = answer.set('id', id);
    return text ? chosen.set('value', text) : chosen;
  };

  return (
    <GroupOption
      checked={checked}
      field={field}
      getNext={getNext}
      option={option}
      text={answer.get('value', '')}
      type={optionTypes.RADIO}
    >
      {children}
    </GroupOption>
  );
};
