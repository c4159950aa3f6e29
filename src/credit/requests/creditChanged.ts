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
  // If a request fails, the app keeps the old data, so ignore the failure.
  loadCreditStanding().catch(() => {});
  loadOutstandingBills().catch(() => {});
};
