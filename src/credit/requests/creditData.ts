import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { setUserAttributes } from '@/analytics/userIdentity';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { CreditLimit, CreditServiceOption, StoreCreditDetails } from '@/contract/records/credit';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { getStoreCreditDetails } from '@/credit/rules/creditStanding';
import {
  addCreditServices,
  joinCreditServices,
  updateCreditLimit,
  updateFetchingState,
} from '@/credit/state/creditServicesSlice';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { updateAccountOptions } from '@/profile/state/accountScreenOptionsSlice';
import { answerOrder } from '@/services/requests/answerOrder';
import { noneIfRefused } from '@/services/requests/requestFailure';
import { sendSignedIn, sendWithRawAnswer } from '@/services/requests/sendSignedIn';
import { warnIfOffline } from '@/ui/overlays/Toast';

// If a request in this file gets no answer, its function throws, and the stored data stays as it was.

const paths = restPaths.STORE_CREDIT_DETAILS;
const baseURL = envConfig.VELORA_API_BASE_URL;
const getList = async <Entry>(path: string, params: object) =>
  (await sendSignedIn<readonly Entry[] | null>({ baseURL, path, params })).data ?? [];

/** While `load` runs, the state says that the app is loading the credit limits. */
export const showFetching = async <T>(load: () => Promise<T>) => {
  dispatch(updateFetchingState({ fetchingLimits: true }));
  try {
    return await load();
  } finally {
    dispatch(updateFetchingState({ fetchingLimits: false }));
  }
};

const tellOffline = async (failure: unknown) => {
  await warnIfOffline(false);
  throw failure;
};

/**
 * Finds out whether an answer about credit limits is out of date. A slow answer may contain the limits from before a
 * payment.
 */
export const trackLimitsRequest = answerOrder();

const accountId = () => String(keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID));

const loadLimits = async (
  componentName: string,
  current_screen_name: string,
  store: (limits: readonly CreditLimit[], asked: ReturnType<typeof trackLimitsRequest>) => void,
) => {
  const startTime = getCurrentTime();
  const asked = trackLimitsRequest();
  try {
    const limits = await getList<CreditLimit>(paths.GET_LIMITS, { account_id: accountId() });
    if (limits.length && !asked.isOutdated()) store(limits, asked);
  } finally {
    callTTIEvent({ componentName, startTime, current_screen_name });
  }
};

/** Loads the limits of the known credit lines again. */
export const getCreditServiceLimits = (componentName: string, screenName: string) =>
  showFetching(() =>
    loadLimits(componentName, screenName, (creditLimits) => dispatch(updateCreditLimit({ creditLimits }))),
  ).catch(tellOffline);

/** Loads the store's credit lines: the options for using them, and their limits. */
export const getCreditServiceData = (componentName: string, screenName: string) =>
  showFetching(async () => {
    const options = await getList<CreditServiceOption>(paths.GET_CREDIT_OPTIONS_LIST, {
      credit_service_status_v2: '[0,1]',
      credit_type_id: '[1,2]',
    });
    await loadLimits(componentName, screenName, (limits, asked) => {
      asked.markKnown();
      dispatch(addCreditServices({ creditServices: joinCreditServices(options, limits) }));
    });
    dispatch(updateFetchingState({ areLinesKnown: true }));
  }).catch(tellOffline);

/** Saves the store's credit details everywhere the app reads them. */
const saveStoreCreditDetails = (details: StoreCreditDetails) => {
  const { is_velora_blocked, is_kyc_done, max_credit_limit, unpaid_credit_info_balance } = details;
  const text = JSON.stringify(details);
  nativeBridge.nativeSaveVeloraStatus({ storeCreditStatusResponse: text });
  setUserAttributes({ attributes: { is_velora_blocked, is_kyc_done } });
  keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, text);
  dispatch(
    updateAccountOptions({
      is_kyc_done,
      max_credit_limit: toNumber(max_credit_limit),
      unpaid_credit_info_balance: toNumber(unpaid_credit_info_balance),
    }),
  );
};

/**
 * Some services refuse to tell the credit of a store that has none. But if the phone knows of the store's credit, a
 * refusal is a failure.
 */
export const noneIfUnknown = (failure: unknown) => {
  if (!isEmpty(getStoreCreditDetails())) throw failure;
  return noneIfRefused(failure);
};

/**
 * Loads the store's credit details. With `withLines`, it also loads the credit lines. Builds with the new home screen
 * ignore `withLines`, because `getQrphAndLedraLimitsStats` loads the lines there.
 */
export const getStoreCreditData = (withLines = false) => {
  dispatch(setReloadActivities());
  return showFetching(async () => {
    if (!accountId()) return;
    const answer = await sendWithRawAnswer<readonly StoreCreditDetails[] | null>({
      baseURL,
      path: paths.GET_STORES_LIST,
      params: { account_ids: `[${accountId()}]` },
    }).catch(noneIfUnknown);
    const { success, data } = answer?.data ?? {};
    const details = success === false ? undefined : data?.[0];
    if (!details || isEmpty(details)) {
      if (success !== false) dispatch(updateFetchingState({ areLinesKnown: true }));
      return keyValueStore.set(storageKeys.STORE_CREDIT_DETAILS, '');
    }
    saveStoreCreditDetails(details);
    if (withLines && !envConfig.IS_NEW_HOME_SCREEN) {
      await getCreditServiceData(ttiComponentNames.LEDRA_LIMITS_LOADING.ON_APP_OPEN, screenNames.MerchantSelection);
    }
  });
};
