import type { MerchantRecord } from '@/contract/records/merchant';
import { stateSlice } from '@/core/stateSlice';

interface FeaturedListState {
  merchantsList: readonly MerchantRecord[];
  latestPage: number;
  hasNextPage: boolean;
}

const initialState: FeaturedListState = { merchantsList: [], latestPage: 0, hasNextPage: false };

export const featuredListSlice = stateSlice('featuredList', initialState, (merge) => ({ updateFeaturedLists: merge }));

export const { updateFeaturedLists } = featuredListSlice.actions;
