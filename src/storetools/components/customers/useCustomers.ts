import { useSelector } from 'react-redux';
import type { SukiRecord } from '@/contract/records/customer';
import { useLoad } from '@/services/requests/useLoad';
import { syncSukiList } from '@/storetools/requests/customers/sukiList';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';

const nobody: readonly SukiRecord[] = [];

/** The store's customers. Returns an empty list until the complete list has loaded. */
export const useCustomers = () => {
  const sukis = useSelector(sukiCustomersSlice.selectors.sukis);
  const isMissing = useSelector(sukiCustomersSlice.selectors.sukisLoading);
  const { status, reload } = useLoad(() => syncSukiList(true), isMissing && 'customers');
  return { sukis: isMissing ? nobody : sukis, status: isMissing ? status : 'loaded', reload } as const;
};
