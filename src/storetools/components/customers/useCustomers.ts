import { useSelector } from 'react-redux';
import { useLoad } from '@/services/requests/useLoad';
import { syncSukiList } from '@/storetools/requests/customers/sukiList';
import { sukiCustomersSlice } from '@/storetools/state/sukiCustomersSlice';

/** The store's customers as the phone knows them. As long as no start has brought them, the screen asks itself. */
export const useCustomers = () => {
  const sukis = useSelector(sukiCustomersSlice.selectors.sukis);
  const isMissing = useSelector(sukiCustomersSlice.selectors.sukisLoading);
  const { status, reload } = useLoad(() => syncSukiList(true), isMissing && 'customers');
  return { sukis, status: isMissing ? status : 'loaded', reload } as const;
};
