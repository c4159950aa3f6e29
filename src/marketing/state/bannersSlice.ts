import type { BannerEntry, MarketingToolRecord } from '@/contract/records/marketingTool';
import { stateSlice } from '@/core/state/stateSlice';

interface BannersState {
  banners: readonly BannerEntry[];
  /** True until valid banners have arrived, or the request has ended. */
  loading: boolean;
  dUriduBanner: string;
  /** Supplier -> its banner in the e-services. Suppliers without an entry use `genericDuriduBanner`. */
  dUriduBanners: Readonly<Record<string, MarketingToolRecord>>;
  showTopUpNudge: boolean;
}

const initialState: BannersState = {
  banners: [],
  loading: true,
  dUriduBanner: '',
  dUriduBanners: {},
  showTopUpNudge: false,
};

export const bannersSlice = stateSlice('bannersReducer', initialState, (merge) => ({
  changeBanners: merge,
  addDuriduBanners: merge,
}));

export const { changeBanners, addDuriduBanners } = bannersSlice.actions;
