import type { CustomListEntry, MarketingToolItem } from '@/contract/records/marketingTool';
import { serviceNow } from '@/core/serviceClock';
import { envConfig } from '@/core/settings/envConfig';
import { stateSlice } from '@/core/state/stateSlice';
import { getUtcTime } from '@/core/values/dates';

interface CustomListState {
  /**
   * The product lists that the app has loaded, each only once. The lists of the latest request come first. A list that
   * has ended is removed when others load.
   */
  customList: readonly CustomListEntry[];
  customListLoading: boolean;
  pinakamabentaList: readonly MarketingToolItem[];
  isCustomListsLoadedAlready: boolean;
  endDateOfRecommendedProducts: string;
}

const initialState: CustomListState = {
  customList: [],
  customListLoading: true,
  pinakamabentaList: [],
  isCustomListsLoadedAlready: false,
  endDateOfRecommendedProducts: envConfig.END_DATE_OF_RECOMMENDED_PRODUCTS,
};

export const customListSlice = stateSlice('customListReducer', initialState, (merge) => ({
  changeCustomList: (state, { customList }: Pick<CustomListState, 'customList'>) => {
    const byId = new Map<string, CustomListEntry>();
    const known = state.customList.filter(({ end_time }) => !end_time || getUtcTime(end_time) >= serviceNow());
    for (const entry of [...customList, ...known]) if (!byId.has(entry.id)) byId.set(entry.id, entry);
    return { ...state, customList: [...byId.values()] };
  },
  changePinakamabenta: merge,
  updateCustomListLoadState: merge,
  changeEndDateOfRecommendedProducts: merge,
}));

export const { changeCustomList, changePinakamabenta, updateCustomListLoadState, changeEndDateOfRecommendedProducts } =
  customListSlice.actions;
