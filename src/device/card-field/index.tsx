/*
 * Shows Stripe's card field and has Stripe confirm a setup intent with the card that was typed
 * into it. The field and `setUpCard` both wait for the same start of the kit, which needs the key
 * from the build. Of each change in the field, `onChange` hears only whether the card is complete
 * and which error text to show.
 */
import {
  CardFieldInput,
  confirmSetupIntent,
  initStripe,
  CardField as ProviderField,
} from '@stripe/stripe-react-native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { build } from '@/device/build';
import { errors, placeholders } from './cardTexts';
import type { CardField as Contract, SetUpCard } from './types';

/** What the provider's field needs. */
const BOX_HEIGHT = 50;
const LINE_HEIGHT = 24;

/**
 * Shared by the whole module, so that mounting the field and setting up a card don't start the kit
 * twice.
 */
let started: Promise<void> | undefined;

/** Before its start the provider's native side fails as soon as a digit is typed. */
const start = async (): Promise<void> => {
  const publishableKey = build.settings.CARD_SERVICE_KEY;
  if (!publishableKey) throw new Error('This build has no key of the card service.');
  started ??= initStripe({ publishableKey }).catch((error: unknown) => {
    // Forgetting a failed start lets the next caller try again; otherwise everyone after it would
    // get the same rejection.
    started = undefined;
    throw error;
  });
  await started;
};

const { Invalid } = CardFieldInput.ValidationState;

/**
 * The first invalid entry in the order number, expiry, code decides the text.
 */
const errorOf = ({ validCVC, validExpiryDate, validNumber }: CardFieldInput.Details): string | undefined => {
  if (validNumber === Invalid) return errors.number;
  if (validExpiryDate === Invalid) return errors.expiration;
  return validCVC === Invalid ? errors.cvc : undefined;
};

export const CardField: Contract = ({ label, look, onChange }) => {
  const [isReady, setReady] = useState(false);
  // Calls the `onChange` of the latest render, although the effect below runs only on mount.
  const fail = useEffectEvent(() => onChange({ complete: false, error: errors.unavailable }));
  useEffect(() => {
    start().then(() => setReady(true), fail);
  }, []);
  // As high as the finished field takes up: 50 with margins of -13 above and below leaves 24.
  if (!isReady) return <View style={{ height: LINE_HEIGHT }} />;
  return (
    <ProviderField
      accessibilityLabel={label}
      cardStyle={{
        fontFamily: look.fontFamily,
        fontSize: look.fontSize,
        placeholderColor: look.placeholderColor,
        textColor: look.color,
        textErrorColor: look.errorColor,
      }}
      onCardChange={(card) => onChange({ complete: card.complete, error: errorOf(card) })}
      placeholders={placeholders}
      postalCodeEnabled={false}
      // What the provider's box is higher than a line lies over the frame's padding, half of it on each side.
      style={{ height: BOX_HEIGHT, marginVertical: (LINE_HEIGHT - BOX_HEIGHT) / 2 }}
    />
  );
};

export const setUpCard: SetUpCard = async ({ name, secret }) => {
  try {
    await start();
  } catch (error) {
    // A failed start, such as one without a key, becomes a result and not a rejection.
    return { error };
  }
  const { error, setupIntent } = await confirmSetupIntent(secret, {
    paymentMethodData: { billingDetails: { name } },
    paymentMethodType: 'Card',
  });
  const paymentMethod = setupIntent?.paymentMethod?.id;
  return paymentMethod ? { paymentMethod } : { error: error ?? new Error('Missing setupIntent') };
};
