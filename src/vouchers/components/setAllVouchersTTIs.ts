import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';

/** Call this right before the list of all vouchers opens. */
export const setAllVouchersTTIs = () => setTTIStartTime({ key: storageKeys.TTI_START_ALL_VOUCHERS });
