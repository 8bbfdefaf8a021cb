const countryPrefixes = /^(39|34|33|41|43|49)/;

/** The number without blanks and country prefix, so that both ways of writing it are equal. */
export function plainPhoneNumber(number: string): string {
  const digits = number.replace(/\D/g, '');
  if (digits.startsWith('00')) return digits.slice(2).replace(countryPrefixes, '');
  // A "+" in a query arrives as a blank, so an international number may have lost it.
  return number.includes('+') || digits.length > 10 ? digits.replace(countryPrefixes, '') : digits;
}

export const isSamePhoneNumber = (one: string, other: string): boolean =>
  plainPhoneNumber(one) === plainPhoneNumber(other);
