import { stateSlice } from '@/core/state/stateSlice';

/** What the search screens note about the way to a supplier, for the events sent later. */
type SearchLog = Readonly<Record<string, unknown>>;

export const searchMerchantNavigationLoggerSlice = stateSlice(
  'searchMerchantNavigationLogger',
  {} as SearchLog,
  (merge) => ({ addToLogs: merge, setToDefault: () => ({}) }),
);

export const { addToLogs, setToDefault } = searchMerchantNavigationLoggerSlice.actions;
