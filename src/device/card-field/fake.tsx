import { createElement, useEffect } from 'react';
import { operation, settable } from '../../testing/fakes';
import type { CardFieldProps, CardSetup, CardField as Contract, SetUpCard } from './types';

/** `change` plays the user who types in the field that is mounted; `setup` is the provider's answer. */
export const cardFieldFake = settable(() => ({
  change: (_: { complete: boolean; error?: string }): void => undefined,
  setup: { paymentMethod: 'pm_1' } as CardSetup,
}));

export const CardField: Contract = ({ label, onChange }: CardFieldProps) => {
  useEffect(() => {
    cardFieldFake.change = onChange;
  });
  return createElement('CardField', { accessibilityLabel: label });
};

export const setUpCard = operation(async (_options: Parameters<SetUpCard>[0]) => cardFieldFake.setup);
