import { useMemo } from 'react';
import { restPaths } from '@/contract/paths/restPaths';
import { envConfig } from '@/core/settings/envConfig';
import { getProfile } from '@/profile/rules/profile';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { type SuppliersAnswer, toPaySuppliers } from '@/suppliers/rules/paySuppliers';

/** The suppliers that the store can pay by QR code. They load with the screen, and `getSuppliers` loads them again. */
export const useGetPaySuppliers = () => {
  const loaded = useLoadedRest<SuppliersAnswer>({
    baseURL: envConfig.OUTBOUND_PAY_API_BASE_URL_V2,
    path: restPaths.SCAN_QR.GET_OUTBOUND_MERCHANTS,
    params: { warehouse_id: getProfile().fmcg_profile.config?.warehouse_id },
  });
  const suppliers = useMemo(() => toPaySuppliers(loaded.data), [loaded.data]);
  return { ...suppliers, loaded, loading: loaded.status === 'loading', getSuppliers: loaded.reload };
};
