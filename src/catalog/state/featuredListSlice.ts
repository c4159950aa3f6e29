import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';
import { stateSlice } from '@/core/stateSlice';

/** A supplier with the products that it puts forward. */
export interface FeaturedMerchant extends MerchantRecord {
  featuredList?: readonly ProductRecord[];
}

interface FeaturedListState {
  merchantsList: readonly FeaturedMerchant[];
  latestPage: number;
  hasNextPage: boolean;
}

const initialState: FeaturedListState = { merchantsList: [], latestPage: 0, hasNextPage: false };

export const featuredListSlice = stateSlice('featuredList', initialState, (merge) => ({ updateFeaturedLists: merge }));

export const { updateFeaturedLists } = featuredListSlice.actions;
