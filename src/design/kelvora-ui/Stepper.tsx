/*
 * Shows a translated progress text in a rounded box; `current` and `total` go to `stepper.text`
 * under these names, so its placeholders have to match them.
 */
import { Flex } from './Flex';
import { Text } from './Text';
import { useTranslation } from './translations';

export type StepperProps = { current: number; total: number };

/** How far a person has come, in words. */
export function Stepper(values: StepperProps) {
  const text = useTranslation({ id: 'stepper.text', values });
  return (
    <Flex background="primaryBlue050" borderRadius={18} px={16} py={8}>
      <Text kind="bodyXSMedium" colorName="primaryBlue300">
        {text}
      </Text>
    </Flex>
  );
}
