import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';

/** Starts to measure how long the list of all vouchers takes to open. */
export const setAllVouchersTTIs = () => setTTIStartTime({ key: storageKeys.TTI_START_ALL_VOUCHERS });
