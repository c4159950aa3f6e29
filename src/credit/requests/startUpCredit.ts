import { ttiComponentNames } from '@/analytics/timingNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { UnifiedCreditDetails } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { dispatch, read } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import {
  creditServicesSlice,
  updateFetchingState,
  updateUnifiedDataCreditServices,
} from '@/credit/state/creditServicesSlice';
import { updateUnifiedData } from '@/profile/state/accountScreenOptionsSlice';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import {
  getCreditServiceLimits,
  getStoreCreditData,
  noneIfUnknown,
  showFetching,
  trackLimitsRequest,
} from './creditData';
import { loadOutstandingBills } from './outstandingBills';

/** Loads the store's credit details and credit lines by one request. After a failure, the known data stays. */
export const getQrphAndLedraLimitsStats = () =>
  showFetching(async () => {
    const asked = trackLimitsRequest();
    const isUnknown = isEmpty(getStoreCreditDetails());
    const answer = await sendSignedIn<UnifiedCreditDetails | null>({
      baseURL: envConfig.VELORA_API_BASE_URL,
      path: restPaths.STORE_CREDIT_DETAILS.GET_UNIFIED_STORE_DETAILS,
      params: { account_id: keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID) ?? '', credit_type_id: '[1,2]' },
    }).catch(noneIfUnknown);
    const data = answer?.data;
    // If neither the phone nor the service has details of the store, it has no credit yet.
    if (isUnknown && !data?.store_info) return void dispatch(updateFetchingState({ areLinesKnown: true }));
    const store_info = answered(data?.store_info);
    const cso_info = answered(data?.cso_info);
    const credit_limits_info = answered(data?.credit_limits_info);
    if (asked.isOutdated()) return;
    asked.markKnown();
    const { is_kyc_done, max_credit_limit, unpaid_credit_info_balance } = store_info;
    keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, JSON.stringify(store_info));
    dispatch(
      updateUnifiedData({
        accountScreenOptions: {
          is_kyc_done,
          max_credit_limit: toNumber(max_credit_limit),
          unpaid_credit_info_balance: toNumber(unpaid_credit_info_balance),
        },
      }),
    );
    dispatch(updateUnifiedDataCreditServices({ creditServices: cso_info, creditLimits: credit_limits_info }));
  });

/** Loads the store's credit details and credit lines. */
export const loadCreditStanding = () =>
  envConfig.IS_NEW_HOME_SCREEN ? getQrphAndLedraLimitsStats() : getStoreCreditData(true);

/**
 * Loads the limits of the credit lines again. If the app has no credit lines, for example because the request at the
 * start has failed, this loads the lines with their limits.
 */
export const refreshLimits = (screenName: string) =>
  read(creditServicesSlice.selectors.creditServices).length
    ? getCreditServiceLimits(ttiComponentNames.LEDRA_LIMITS_LOADING.IN_BACKGROUND, screenName)
    : loadCreditStanding();

/**
 * Loads the credit data that many screens show. The app calls this when it starts. If that fails, the app calls it
 * again with `isAgain`, and then no screen shows a loader for the bills.
 */
export const loadCreditAtStart = (isAgain: boolean) => {
  const flags = read(featureFlagsSlice.selectors.featureFlags);
  const hasBills = isFeatureEnabled(flags, featureFlagKeys.IS_OUTSTANDING_BILLS_ENABLED);
  return Promise.all([hasBills && loadOutstandingBills(isAgain), loadCreditStanding()]);
};
