import { useRef, useState } from 'react';
import { changeFullStorySamplingStatus } from '@/analytics/state/fullStorySlice';
import { storageKeys } from '@/contract/names/storageKeys';
import { refreshEvents, useAppEventListener } from '@/core/events';
import { keyValueStore } from '@/core/keyValueStore';
import { isBrivo, isNuro } from '@/core/settings/editions';
import { dispatch } from '@/core/state/store';
import { isNumber } from '@/core/values/typeTests';
import { GET_APP_CONFIG } from '@/profile/requests/startDocuments';
import { sendQueryEarly } from '@/services/requests/runOperation';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

interface RemoteAppConfig {
  sampling_rate?: number;
  priority_fee?: number | string;
  gstin_regex?: string;
  minimum_app_version_code?: number;
}

/** Decides at random whether this run of the app is recorded. `rate` is the percentage of runs to record. */
const drawSampling = (rate: number) => {
  const drawn = Math.floor(Math.random() * 100) + 1;
  dispatch(changeFullStorySamplingStatus({ samplingStatus: drawn <= rate }));
};

const apply = ({ priority_fee, gstin_regex }: RemoteAppConfig = {}) => {
  keyValueStore.set(storageKeys.DELIVERY_PRIORITY_FEE, Number(priority_fee) || 0);
  if (isNuro()) keyValueStore.set('gstin_regex', gstin_regex ?? '');
};

const request = { query: GET_APP_CONFIG, location: 'GET_APP_CONFIG' };

/** Requests the settings while the app's code is still loading, because the first screen waits for these settings. */
export const askForAppConfig = () => sendQueryEarly(request);

/** Fetches the settings that the back end gives every phone at the start, and applies them. */
export const useAppConfig = ({ onCompleted }: { onCompleted?: (config?: RemoteAppConfig) => void } = {}) => {
  const [isFirstTry, setFirstTry] = useState(true);
  const isRecordingDecided = useRef(false);
  const { queryData, loading } = useZTLazyQuery<{ response?: { app_config?: RemoteAppConfig | null } | null }>({
    ...request,
    onCompleted: ({ response }) => {
      const config = response?.app_config ?? undefined;
      apply(config);
      // Decide only once whether to record this run, because the settings load again with each refresh of the cart.
      if (isNumber(config?.sampling_rate) && !isRecordingDecided.current) {
        drawSampling(config.sampling_rate);
        isRecordingDecided.current = true;
      }
      setFirstTry(false);
      onCompleted?.(config);
    },
    onError: () => {
      // Decide about the recording only at the first try. If each retry decided again, nearly every run would be
      // recorded.
      if (isFirstTry && !isRecordingDecided.current) drawSampling(isBrivo() ? 1 : 5);
      setFirstTry(false);
    },
  });
  const { getAppConfig } = useLoadsAtStart({
    getAppConfig: async () => Boolean((await queryData()).data?.response?.app_config),
  });
  // These settings contain the fee for a priority delivery. Load them again with the cart, because an order can be
  // refused if this fee is missing or has changed.
  useAppEventListener({ eventName: refreshEvents.cart, callBack: getAppConfig });
  // Only the first try counts as loading. Otherwise, the splash would cover the app when the cart is refreshed.
  return { getAppConfig, loading: loading && isFirstTry };
};
