import { readAuthSession } from '@/services/session/authSession';

const isNonceKnown = (nonce: string): boolean => readAuthSession().nonces.includes(nonce);

/** Gives the test whether an id token answers a question that this run of the app has asked. */
export const useNonceChecker = () => isNonceKnown;
