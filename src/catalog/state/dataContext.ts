import type { MerchantRecord } from '@/contract/records/merchant';
import { sharedContext } from '@/core/sharedContext';

interface DripCollection {
  collection?: readonly { id: string }[];
  cursor?: unknown;
}

interface DataRecord {
  /** The suppliers from whom the store can order. */
  merchants: readonly MerchantRecord[];
  /** True until the first list has come. */
  fetchingMerchants: boolean;
  isMerchantsLoading: boolean;
  merchantData: unknown;
  merchantError: unknown;
  /** Products of a restored cart are being fetched afresh. */
  getProductsLoading: boolean;
  /** Short questions that wait for the owner's answer. */
  dripCollection: DripCollection;
  featureFlags: Readonly<Record<string, unknown>>;
}

export const DataContext = sharedContext<DataRecord>({
  merchants: [],
  fetchingMerchants: true,
  isMerchantsLoading: false,
  merchantData: undefined,
  merchantError: undefined,
  getProductsLoading: false,
  dripCollection: {},
  featureFlags: {},
});

export const updateDataContext = DataContext.update;

export const updateDripCollection = (dripCollection: DripCollection) => updateDataContext({ dripCollection });
