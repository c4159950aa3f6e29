import { isEmpty } from '@/core/values/isEmpty';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { coinsChanged } from '@/profile/requests/userData';
import { loadOutstandingBills } from './outstandingBills';
import { loadCreditStanding } from './startUpCredit';

/**
 * Loads the store's coins again after a payment. If the store has credit, its credit lines and bills load again, too.
 */
export const creditChanged = () => {
  coinsChanged();
  if (isEmpty(getStoreCreditDetails())) return;
  // These requests report their own failures, and the screens keep the old data.
  loadCreditStanding().catch(() => {});
  loadOutstandingBills().catch(() => {});
};
