export { RadioGroup, type RadioGroupProps, RadioGroupProvider, useRadioGroup } from '../shared/RadioGroup';
