import { stateSlice } from '@/core/stateSlice';

/** A group of ways to add coins. `options` and `subHeadingImages` are JSON texts. */
export interface TopUpCategory {
  categoryId: string;
  categoryIsEnabled: boolean;
  categoryTitle: string;
  categorySubHeading: string;
  options: string;
  imageSource: string;
  iconColor: string;
  isVisible: boolean;
  displayOrder: number;
  subHeadingImages: string;
}

export interface RechargeType {
  id: number;
  is_active: boolean;
  name: string;
  description: string;
  updated_at: string;
  max_limit: number;
  min_limit: number;
  processing_fee: number;
}

type Options = readonly Readonly<Record<string, unknown>>[];

interface TopupListState {
  topUpList: readonly TopUpCategory[];
  upTo24HoursOptions: Options;
  oneTimePaymentOptions: Options;
  rechargeTypes: readonly RechargeType[];
}

const initialState: TopupListState = {
  topUpList: [],
  upTo24HoursOptions: [],
  oneTimePaymentOptions: [],
  rechargeTypes: [],
};

export const topupListSlice = stateSlice('topupList', initialState, (merge) => ({ changeTopUpList: merge }));

export const { changeTopUpList } = topupListSlice.actions;
