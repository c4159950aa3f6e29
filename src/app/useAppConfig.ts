import { changeFullStorySamplingStatus } from '@/analytics/state/fullStorySlice';
import { GET_APP_CONFIG } from '@/auth/requests/authGraphqlDocuments';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { isBrivo, isNuro } from '@/core/settings/editions';
import { dispatch } from '@/core/state/store';
import { isNumber } from '@/core/values/typeTests';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

interface RemoteAppConfig {
  sampling_rate?: number;
  priority_fee?: number | string;
  gstin_regex?: string;
  minimum_app_version_code?: number;
}

/** Decides whether this run of the app is recorded: `rate` runs in a hundred are. */
const drawSampling = (rate: number) => {
  const drawn = Math.floor(Math.random() * 100) + 1;
  dispatch(changeFullStorySamplingStatus({ samplingStatus: drawn <= rate }));
};

const apply = ({ sampling_rate, priority_fee, gstin_regex }: RemoteAppConfig = {}) => {
  keyValueStore.set(storageKeys.DELIVERY_PRIORITY_FEE, Number(priority_fee) || 0);
  if (isNumber(sampling_rate)) drawSampling(sampling_rate);
  if (isNuro()) keyValueStore.set('gstin_regex', gstin_regex ?? '');
};

/** Fetches the settings that the back end gives every phone at the start, and applies them. */
export const useAppConfig = ({ onCompleted }: { onCompleted?: (config?: RemoteAppConfig) => void } = {}) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: { app_config?: RemoteAppConfig | null } | null }>({
    query: GET_APP_CONFIG,
    location: 'GET_APP_CONFIG',
    onCompleted: ({ response }) => {
      const config = response?.app_config ?? undefined;
      apply(config);
      onCompleted?.(config);
    },
    onError: () => {
      keyValueStore.deleteItem(storageKeys.DELIVERY_PRIORITY_FEE);
      drawSampling(isBrivo() ? 1 : 5);
    },
  });
  return { getAppConfig: queryData, loading };
};
