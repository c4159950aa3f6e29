import type { RechargeType, StoredTopUpCategory, TopUpOption } from '@/contract/records/topUp';
import { stateSlice } from '@/core/state/stateSlice';

interface TopupListState {
  topUpList: readonly StoredTopUpCategory[];
  upTo24HoursOptions: readonly TopUpOption[];
  oneTimePaymentOptions: readonly TopUpOption[];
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
