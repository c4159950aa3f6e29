import type { MerchantRecord } from '@/contract/records/merchant';
import { sharedContext, useShared } from '@/core/state/sharedContext';

/** The service's answer about suppliers. */
export interface MerchantsAnswer {
  merchants?: readonly MerchantRecord[] | null;
  /** Links to online shops. */
  ecom?: readonly MerchantRecord[] | null;
}

interface DataRecord {
  /** The suppliers from whom the store can order. */
  merchants: readonly MerchantRecord[];
  /** True until the first list of suppliers has loaded. `isMerchantsLoading` is true during each request. */
  fetchingMerchants: boolean;
  isMerchantsLoading: boolean;
  /** The newest answer about suppliers. */
  merchantData: MerchantsAnswer | undefined;
  merchantError: unknown;
  /** True while the app loads the products of a restored cart again. */
  getProductsLoading: boolean;
  featureFlags: Readonly<Record<string, unknown>>;
}

export const DataContext = sharedContext<DataRecord>({
  merchants: [],
  fetchingMerchants: true,
  isMerchantsLoading: false,
  merchantData: undefined,
  merchantError: undefined,
  getProductsLoading: false,
  featureFlags: {},
});

export const updateDataContext = DataContext.update;

/** Says if the first list of suppliers is loading, has loaded or has failed. */
export const useMerchantsStatus = () =>
  useShared(DataContext, ({ fetchingMerchants, isMerchantsLoading, merchantError }) => {
    if (!fetchingMerchants) return 'loaded';
    return merchantError && !isMerchantsLoading ? 'failed' : 'loading';
  });
