export {
  CheckboxGroup,
  type CheckboxGroupProps,
  CheckboxGroupProvider,
  useCheckboxGroup,
} from '../shared/CheckboxGroup';
