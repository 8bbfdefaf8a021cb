import { isList, List, Map } from 'immutable';
import { findById } from '../../../constants/finders';
import { optionTypes } from '../../../constants/inputTypes';
import { useField } from '../../../forms/useField';
import { GroupOption, type GroupProps, type OptionRecord } from './GroupOption';

type Answers = List<Map<string, string>>;

const noAnswers: Answers = List();

/**
 * One option of a question with any number of answers; all options of the question share a name. The field lists the
 * ticked options, each with its `id` and, as `value`, what was typed beside it.
 */
export const CheckboxGroup = ({ checkbox, children, name, ...options }: GroupProps & { checkbox: OptionRecord }) => {
  const field = useField(name, options);
  const answers = isList(field.input.value) ? (field.input.value as Answers) : noAnswers;
  const id = checkbox.get('id');
  const index = answers.findIndex(findById(id));
  const checked = index >= 0;

  const getNext = (text?: string): Answers => {
    if (!checked) return answers.push(Map<string, string>(text ? { id, value: text } : { id }));
    return text ? answers.setIn([index, 'value'], text) : answers.delete(index);
  };

  return (
    <GroupOption
      checked={checked}
      field={field}
      getNext={getNext}
      option={checkbox}
      text={checked ? (answers.get(index)?.get('value') ?? '') : ''}
      type={optionTypes.CHECKBOX}
    >
      {children}
    </GroupOption>
  );
};
