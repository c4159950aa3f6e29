import { getStoreCreditLimits, getWallets } from '@/account/requests/userData';
import { screenHistory } from '@/analytics/screenHistory';
import { ttiComponentNames } from '@/analytics/timingNames';

/** Asks anew for what a payment changes: the store's coins and its credit. */
export const creditChanged = () => {
  getWallets();
  getStoreCreditLimits(ttiComponentNames.LEDRA_LIMITS_LOADING.IN_BACKGROUND, screenHistory().currentScreen);
};
