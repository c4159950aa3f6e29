import type { PromotionRecord } from '@/contract/records/voucher';
import { stateSlice } from '@/core/state/stateSlice';

/** Promotions of the coming early-morning deals, as the server sent them. */
const initialState = { upcomingSevenAmPromos: [] as readonly PromotionRecord[] };

export const sevenAmSlice = stateSlice('upcomingSevenAmPromos', initialState, (merge) => ({
  updateSevenAmPromos: merge,
}));

export const { updateSevenAmPromos } = sevenAmSlice.actions;
