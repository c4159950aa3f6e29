import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { useGetFeatureFlag } from '@/core/state/featureFlags';
import { useGetPaySuppliers } from '@/suppliers/requests/useGetPaySuppliers';
import { OTHER_SERVICES } from '@/wallet/rules/walletServices';
import { qrphDataSlice } from '@/wallet/state/qrphDataSlice';
import { useCoins } from './useCoins';
import { useLatestCoins } from './useGetTKTransactionHistory';
import { useQrPhStatus } from './useQrPhStatus';

/** Loads the data for the pay tab and the wallet screen, such as the store's coins and latest transactions. */
export const useWalletOverview = () => {
  const { coins, hasFailed, load } = useCoins();
  const { loading: qrLoading, getQRStatus } = useQrPhStatus({ loadingDefaultValue: true });
  const { qrStatus, hasStatusFailed } = useSelector(qrphDataSlice.selectors.all);
  const isQRPHEnabled = useGetFeatureFlag(featureFlagKeys.IS_MY_QRPH_ENABLED).flagEnabled;
  const suppliers = useGetPaySuppliers();
  const latest = useLatestCoins();
  useEffect(() => {
    getQRStatus();
    // A customer may have paid since the last visit, so load the coins each time the screen opens.
    load();
  }, []);
  const areCoinsDue = coins === undefined && !hasFailed;
  const isStatusDue = qrLoading.status && !qrStatus;
  return {
    coins,
    status: hasStatusFailed && !qrStatus ? null : qrStatus,
    isQRPHEnabled,
    /**
     * True for a service until its data has loaded for the first time. Later, old data stays on screen while new data
     * loads.
     */
    loading: useMemo(
      () => ({ [OTHER_SERVICES.WALLET]: areCoinsDue, [OTHER_SERVICES.QRPH]: isStatusDue }),
      [areCoinsDue, isStatusDue],
    ),
    suppliers: {
      popularSuppliers: suppliers.popularSuppliers,
      outboundSuppliers: suppliers.outboundSuppliers,
      loading: suppliers.loading,
    },
    recent: {
      transactions: latest.data,
      loading: latest.status === 'loading',
      onTryAgain: latest.status === 'failed' ? latest.reload : undefined,
    },
    loadCoins: load,
    /** Loads the coins and the latest transactions again. Payments change them, even payments in another app. */
    loadMovements: () => Promise.all([load(), latest.reload()]),
    loadAll: () => Promise.all([load(), latest.reload(), getQRStatus(), suppliers.getSuppliers()]),
  };
};
