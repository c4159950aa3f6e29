import { isEmpty } from '@/core/values/isEmpty';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { coinsChanged } from '@/profile/requests/userData';
import { loadOutstandingBills } from './outstandingBills';
import { loadCreditStanding } from './startUpCredit';

/**
 * Loads again what a payment may have changed: the store's coins, and its credit and bills if it has any. The payment
 * may also have unlocked the credit.
 */
export const creditChanged = () => {
  coinsChanged();
  if (isEmpty(getStoreCreditDetails())) return;
  // These requests report their own failures, and the screens keep the old data.
  loadCreditStanding().catch(() => {});
  loadOutstandingBills().catch(() => {});
};
