import { getWallets } from '@/account/requests/userData';
import { screenHistory } from '@/analytics/screenHistory';
import { ttiComponentNames } from '@/analytics/timingNames';
import { isEmpty } from '@/core/values/isEmpty';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import { getCreditServiceLimits } from './creditData';
import { loadOutstandingBills } from './outstandingBills';

/** Asks anew for what a payment changes: the store's coins, and its credit with the bills, if it has any. */
export const creditChanged = () => {
  getWallets();
  if (isEmpty(getStoreCreditDetails())) return;
  const { IN_BACKGROUND } = ttiComponentNames.LEDRA_LIMITS_LOADING;
  // What fails is reported by the request; the screens go on with what they have.
  getCreditServiceLimits(IN_BACKGROUND, screenHistory().currentScreen).catch(() => {});
  loadOutstandingBills().catch(() => {});
};
