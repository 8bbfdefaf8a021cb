import type { ComponentType } from 'react';

export type CardFieldProps = { label: string; onChange: (state: { complete: boolean; error?: string }) => void };

/** The payment provider's own field for a card. What is typed there never reaches the app. */
export type CardField = ComponentType<CardFieldProps>;

export type CardSetup =
  /** The provider's id of the new payment method. */
  { paymentMethod: string } | { error: unknown };

/** Has the provider store the card that stands in the field. `secret` is the server's leave to do so. */
export type SetUpCard = (options: { secret: string; name: string }) => Promise<CardSetup>;
