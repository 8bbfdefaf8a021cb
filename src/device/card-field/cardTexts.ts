/** What stands in the field while it is empty. */
export const placeholders = { number: '1234 1234 1234 1234', expiration: 'MM/AA', cvc: 'CVC' } as const;

/** The provider tells only which of its three entries is wrong. */
export const errors = {
  number: 'Il numero della carta non è valido.',
  expiration: 'La data di scadenza della carta non è valida.',
  cvc: 'Il codice di sicurezza della carta non è valido.',
  unavailable: 'In questo momento non è possibile aggiungere una carta. Riprova più tardi.',
} as const;
