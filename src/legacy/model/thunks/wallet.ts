import { autorechargePaymentMethods } from '../../constants/payments';
import { isAfter, moment } from '../../utils/date';
import type { Me } from '../slices/meRecord';

/** What the user's wallet says. Customers have none, so for them every answer is no. */
const getAutorecharge = (me: Me) => me.get('wallet')?.get('autorecharge');

export const doesMeHaveActiveAutorecharge = (me: Me): boolean => Boolean(getAutorecharge(me)?.get('active'));
export const isMeEligibleForAutorecharge = (me: Me): boolean | undefined => getAutorecharge(me)?.get('canActivate');
export const getMyAutorechargePaymentMethod = (me: Me) =>
  getAutorecharge(me)?.get('paymentMethod') || autorechargePaymentMethods.STRIPE;

export const getWalletCredits = (me: Me): number | undefined => me.get('wallet')?.get('credits');
export const doesMeHaveCredits = (me: Me): boolean => (getWalletCredits(me) ?? 0) > 0;

/** A flat plan stands for any number of credits. */
export const doesMeHaveValidFlat = (me: Me): boolean => {
  const wallet = me.get('wallet');
  const expiresAt = wallet?.get('flatExpiresAt');
  return Boolean(wallet?.get('hasActiveFlat') && expiresAt && isAfter(expiresAt, moment()));
};

/** The merchant has to recharge before anything else. */
export const isMeInsolvent = (me: Me): boolean => Boolean(me.get('wallet')?.get('insolvent'));
