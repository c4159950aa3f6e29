import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { COOLING_PERIOD_ERROR_CODE, LedraServiceTypeIds, LedraServiceTypes } from '@/contract/credit';
import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import type { CreditLineLimit, LimitRequest } from '@/contract/records/credit';
import { STATUS_TYPES } from '@/contract/transactions';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import type { Screens } from '@/core/routes';
import { useTellInFront } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { read } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { limitTexts as texts } from '@/credit/limitTexts';
import { getEnabledCreditServiceByTypeIds } from '@/credit/rules/creditLines';
import { updateCoolingPeriodDate } from '@/credit/rules/limitRequests';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { readNetworkState } from '@/platform/device/network';
import { answered, refusalOf, toFailure } from '@/services/requests/requestFailure';
import { SignInLost } from '@/services/requests/runSignedIn';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { useLoad } from '@/services/requests/useLoad';
import { Toast } from '@/ui/overlays/Toast';
import { loadCreditStanding } from './startUpCredit';

const { SERVICE_TYPE_VUDARUR } = LedraServiceTypeIds;
const { GET_LIMITS, REQUEST_NEW_LIMIT } = restPaths.REQUEST_CREDIT_LINE;
const account_id = () => keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);

/**
 * Loads the limits that the store may ask to raise. Only the limit of the credit line for stock can be raised, and only
 * if this line is switched on.
 */
export const useGetCreditLimits = () => {
  const creditServices = useSelector(creditServicesSlice.selectors.creditServices);
  const loaded = useLoad(async () => {
    // The credit lines show which limits can be raised. So load the lines if the app doesn't have them yet.
    if (!read(creditServicesSlice.selectors.creditServices).length) await loadCreditStanding();
    const { data } = await sendSignedIn<readonly CreditLineLimit[] | null>({
      baseURL: envConfig.VELORA_API_BASE_URL,
      path: GET_LIMITS,
      params: { account_id: account_id() },
    });
    return answered(data);
  });
  const creditLimits = useMemo(() => {
    const lines = getEnabledCreditServiceByTypeIds(creditServices, LedraServiceTypes.SERVICE_GROUP, [
      SERVICE_TYPE_VUDARUR,
    ]);
    return (loaded.data ?? [])
      .filter(({ type_id }) => lines.some((line) => String(line.type_id) === String(type_id)))
      .map((limit): CreditLineLimit => {
        const isStock = String(limit.type_id) === SERVICE_TYPE_VUDARUR;
        return { ...limit, label: isStock ? appStrings.VUDARUR : appStrings.KALYO_PLUS };
      });
  }, [creditServices, loaded.data]);
  return { loaded, creditLimits };
};

const sendLimitRequest = (fields: object) =>
  sendSignedIn<LimitRequest | null>({
    requestType: 'POST',
    baseURL: envConfig.VELORA_API_BASE_URL,
    path: REQUEST_NEW_LIMIT,
    params: { account_id: account_id(), ...fields },
  });

/** Requests a higher limit, and shows the result. */
export const useRequestCreditLimit = () => {
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();

  const openState = (params: Screens['CreditLimitState']) =>
    tellInFront(() => navigate('RequestCreditLimit', { screen: 'ProcessingStateScreen', params }));

  const send = async (fields: object) => {
    const isOnline = (await readNetworkState()).isConnected;
    if (!isOnline) return openState({ status: STATUS_TYPES.FAILED });
    try {
      const { data: request } = await sendLimitRequest(fields);
      if (request) updateCoolingPeriodDate(request);
      openState({ status: STATUS_TYPES.PROCESSING, refId: request?.reference_id });
    } catch (error) {
      if (error instanceof SignInLost) return;
      // If no answer came, the service may still have received the request. The owner can safely send the request
      // again, because the service refuses a second request as too early.
      const reason = refusalOf(error);
      if (reason === undefined) return Toast({ message: texts.NO_ANSWER, isShort: false });
      const { code, data } = toFailure(error).networkError?.result ?? {};
      if (Number(code) !== COOLING_PERIOD_ERROR_CODE) return openState({ status: STATUS_TYPES.FAILED, reason });
      const refusal = (data ?? { next_allowed_date: '' }) as LimitRequest;
      updateCoolingPeriodDate(refusal);
      openState({ status: STATUS_TYPES.COOLING_PERIOD, date: refusal.next_allowed_date });
    }
  };

  return {
    loading: pending !== '',
    requestNewLimit: (fields: object = {}) => waitFor(texts.SENDING_REQUEST, () => send(fields)),
  };
};
