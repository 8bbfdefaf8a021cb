/*
 * Draws three plain inputs and makes up a payment method id from what they hold. Each change goes
 * both to the component's state, which the inputs show, and to the module's `entry`, which
 * `setUpCard` reads without knowing the component. Unmounting empties `entry`, so a card has to be
 * set up while its field is still mounted.
 */
import { useEffect, useState } from 'react';
import { errors, placeholders } from './cardTexts';
import type { CardField as Contract, SetUpCard } from './types';

type Entry = { number: string; expiry: string; code: string };

const empty: Entry = { number: '', expiry: '', code: '' };

const parts = [
  { name: 'number', label: 'Numero della carta', placeholder: placeholders.number, hint: 'cc-number', grow: 3 },
  { name: 'expiry', label: 'Scadenza', placeholder: placeholders.expiration, hint: 'cc-exp', grow: 1 },
  { name: 'code', label: 'Codice di sicurezza', placeholder: placeholders.cvc, hint: 'cc-csc', grow: 1 },
] as const;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * Wants at least 14 digits of number, a month from 01 to 12 with a two-digit year, and at least 3
 * digits of code. "12/27", "12 / 27" and "1227" pass as expiry, "1/27" doesn't.
 */
const isComplete = ({ number, expiry, code }: Entry) =>
  digitsOf(number).length >= 14 && /^(0[1-9]|1[0-2])\s*\/?\s*\d\d$/.test(expiry) && digitsOf(code).length >= 3;

/**
 * Objects as soon as the first two characters can't be a month: "13", "20" and "00" are wrong,
 * while a lone "1" may still become "12" and gives no error.
 */
const errorOf = ({ expiry }: Entry) => (/^(1[3-9]|[2-9]\d|00)/.test(expiry) ? errors.expiration : undefined);

/** What stands in the field that is mounted. Only its last four digits and its expiry leave this module. */
let entry = empty;

/** Plays the provider's field, for trying: no provider hears of what is typed here. */
export const CardField: Contract = ({ label, look, onChange }) => {
  const [typed, setTyped] = useState(empty);
  const placeholderStyle = `.card-field input::placeholder { color: ${look.placeholderColor}; opacity: 1; }`;
  useEffect(
    () => () => {
      entry = empty;
    },
    [],
  );
  return (
    <fieldset
      aria-label={label}
      className="card-field"
      style={{ display: 'flex', gap: 8, margin: 0, padding: 0, border: 0, minWidth: 0 }}
    >
      <style>{placeholderStyle}</style>
      {parts.map(({ grow, hint, label: partLabel, name, placeholder }) => (
        <input
          key={name}
          aria-label={partLabel}
          autoComplete={hint}
          inputMode="numeric"
          placeholder={placeholder}
          style={{
            flex: grow,
            minWidth: 0,
            padding: 0,
            border: 0,
            outline: 'none',
            color: errorOf(typed) ? look.errorColor : look.color,
            font: `${look.fontSize}px ${look.fontFamily}`,
          }}
          value={typed[name]}
          onChange={({ target }) => {
            // Built once, so that the state, `entry` and the report to `onChange` carry the same
            // new value; `typed` itself changes only with the next render.
            entry = { ...typed, [name]: target.value };
            setTyped(entry);
            onChange({ complete: isComplete(entry), error: errorOf(entry) });
          }}
        />
      ))}
    </fieldset>
  );
};

/** The sandbox reads the card from the id, and refuses a card that ends in 0002. */
export const setUpCard: SetUpCard = async () => {
  if (!isComplete(entry)) return { error: new Error('I dati della carta sono incompleti.') };
  // A number that ends in 4242 with the expiry "12/27" gives "pm_card_4242_1227".
  const lastDigits = digitsOf(entry.number).slice(-4);
  const kind = lastDigits === '0002' ? 'declined' : 'card';
  return { paymentMethod: `pm_${kind}_${lastDigits}_${digitsOf(entry.expiry)}` };
};
