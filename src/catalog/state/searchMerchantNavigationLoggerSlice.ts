import { stateSlice } from '@/core/state/stateSlice';

/** Notes about how the owner got from the search to a supplier. Later events use them. */
type SearchLog = Readonly<Record<string, unknown>>;

export const searchMerchantNavigationLoggerSlice = stateSlice(
  'searchMerchantNavigationLogger',
  {} as SearchLog,
  (merge) => ({ addToLogs: merge, setToDefault: () => ({}) }),
);

export const { addToLogs, setToDefault } = searchMerchantNavigationLoggerSlice.actions;
