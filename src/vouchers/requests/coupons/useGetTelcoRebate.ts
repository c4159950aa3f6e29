import { eServicePaths } from '@/contract/paths/eServicePaths';
import { envConfig } from '@/core/settings/envConfig';
import type { RestFailure } from '@/services/requests/onRestAPICompleted';
import { useRestAPIs } from '@/services/requests/useRestAPIs';

const { LEDRA_PAYMENT_OPTION, TOKARA_PAYMENT_OPTION } = envConfig;

interface Rebate {
  rebate_value?: number;
}

interface TelcoRebate {
  onCompleted: (rebates: Readonly<Record<string, number | undefined>>) => void;
  onFailed?: (failure: RestFailure) => void;
}

/** Gets the rebate for a phone load. The rebate depends on how the owner pays. @public */
export const useGetTelcoRebate = ({ onCompleted, onFailed }: TelcoRebate) => {
  const { getData } = useRestAPIs<{ vlora?: Rebate; pmora?: Rebate }>({
    onCompleted: ({ data }) =>
      onCompleted({
        [LEDRA_PAYMENT_OPTION]: data?.vlora?.rebate_value,
        [TOKARA_PAYMENT_OPTION]: data?.pmora?.rebate_value,
      }),
    onFailed,
    onTimeout: () => {},
  });
  const getTelcoRebate = ({ skuId, ...params }: { skuId: string; discount: number; payment_method: string }) =>
    getData({
      baseURL: envConfig.TELCO_API_BASE_URL,
      path: eServicePaths.telco.GET_TELCO_REBATE,
      params: { sku_id: skuId, ...params },
    });
  return { getTelcoRebate };
};
