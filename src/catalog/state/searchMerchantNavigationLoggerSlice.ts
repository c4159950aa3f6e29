import { stateSlice } from '@/core/state/stateSlice';

/** Data about how the owner got from the search to a supplier. */
type SearchLog = Readonly<Record<string, unknown>>;

export const searchMerchantNavigationLoggerSlice = stateSlice(
  'searchMerchantNavigationLogger',
  {} as SearchLog,
  (merge) => ({ addToLogs: merge, setToDefault: () => ({}) }),
);

export const { addToLogs, setToDefault } = searchMerchantNavigationLoggerSlice.actions;
