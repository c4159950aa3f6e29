import type { BannerEntry, MarketingToolRecord } from '@/contract/records/marketingTool';
import { stateSlice } from '@/core/state/stateSlice';

interface BannersState {
  banners: readonly BannerEntry[];
  /** A fetch has started and no live banner has come since. */
  loading: boolean;
  dUriduBanner: string;
  /** Supplier -> its banner of the e-services; `genericDuriduBanner` serves the others. */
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
