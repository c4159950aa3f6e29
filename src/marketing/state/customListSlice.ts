import type { CustomListEntry, MarketingToolItem } from '@/contract/records/marketingTool';
import { envConfig } from '@/core/settings/envConfig';
import { stateSlice } from '@/core/state/stateSlice';

interface CustomListState {
  /** The product lists that the app has loaded, each only once. The lists of the latest request come first. */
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
    for (const entry of [...customList, ...state.customList]) if (!byId.has(entry.id)) byId.set(entry.id, entry);
    return { ...state, customList: [...byId.values()] };
  },
  changePinakamabenta: merge,
  updateCustomListLoadState: merge,
  changeEndDateOfRecommendedProducts: merge,
}));

export const { changeCustomList, changePinakamabenta, updateCustomListLoadState, changeEndDateOfRecommendedProducts } =
  customListSlice.actions;
