import { isEmpty } from '@/core/values/isEmpty';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { coinsChanged } from '@/profile/requests/userData';
import { loadOutstandingBills } from './outstandingBills';
import { loadCreditStanding } from './startUpCredit';

/**
 * Asks anew for what a payment changes: the store's coins, and its credit with the bills, if it has any. Credit that was
 * locked may open again.
 */
export const creditChanged = () => {
  coinsChanged();
  if (isEmpty(getStoreCreditDetails())) return;
  // What fails is reported by the request; the screens go on with what they have.
  loadCreditStanding().catch(() => {});
  loadOutstandingBills().catch(() => {});
};
