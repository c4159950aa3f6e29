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

/** All that the pay tab and the wallet's own screen show of the store's money. */
export const useWalletOverview = () => {
  const { coins, hasFailed, load } = useCoins();
  const { loading: qrLoading, getQRStatus } = useQrPhStatus({ loadingDefaultValue: true });
  const { qrStatus, hasStatusFailed } = useSelector(qrphDataSlice.selectors.all);
  const isQRPHEnabled = useGetFeatureFlag(featureFlagKeys.IS_MY_QRPH_ENABLED).flagEnabled;
  const suppliers = useGetPaySuppliers();
  const latest = useLatestCoins();
  useEffect(() => {
    getQRStatus();
    // The latest movements come with each opening: a customer may have paid since the coins were read.
    load();
  }, []);
  const areCoinsDue = coins === undefined && !hasFailed;
  const isStatusDue = qrLoading.status && !qrStatus;
  return {
    coins,
    /** `null` when nobody knows it. */
    status: hasStatusFailed && !qrStatus ? null : qrStatus,
    isQRPHEnabled,
    /** What is there stays while it is loaded anew. */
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
    /** Payments change them, also those that end in another app. */
    loadMovements: () => Promise.all([load(), latest.reload()]),
    loadAll: () => Promise.all([load(), latest.reload(), getQRStatus(), suppliers.getSuppliers()]),
  };
};
