import { getCurrentTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';

const openPaySuppliersHome = (showBottomSheet: boolean) =>
  navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime(), showBottomSheet } });

export const hadCashLoan = () => keyValueStore.getBoolean(storageKeys.HAS_ONE_CASHLOAN_ACTIVITY) ?? false;

/** Opens the screen for sending cash to a supplier. Before the first time, the owner sees how it works. */
export const openCashLoan = () => {
  if (hadCashLoan()) return openPaySuppliersHome(true);
  navigate('ScanToPayStack', {
    screen: 'CashLoanEducation',
    params: { ttiTimeStart: getCurrentTime(), onContinue: () => openPaySuppliersHome(false) },
  });
};
