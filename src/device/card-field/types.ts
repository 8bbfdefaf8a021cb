import type { ComponentType } from 'react';

/** Colours are values, not names. */
export type CardFieldLook = {
  color: string;
  /** Of what can't belong to a card. */
  errorColor: string;
  fontFamily: string;
  fontSize: number;
  placeholderColor: string;
};

export type CardFieldProps = {
  label: string;
  look: CardFieldLook;
  /** `error` is for the user to read. */
  onChange: (state: { complete: boolean; error?: string }) => void;
};

/**
 * The payment provider's own field for a card: one line without a frame. What is typed there never reaches the app. One is
 * mounted at a time.
 */
export type CardField = ComponentType<CardFieldProps>;

export type CardSetup =
  /** The provider's id of the new payment method. */
  { paymentMethod: string } | { error: unknown };

/** Has the provider store the card that stands in the field. `secret` is the server's leave to do so. */
export type SetUpCard = (options: { secret: string; name: string }) => Promise<CardSetup>;
