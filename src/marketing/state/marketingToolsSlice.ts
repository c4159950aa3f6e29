import type { MarketingToolRecord } from '@/contract/records/marketingTool';
import { stateSlice } from '@/core/state/stateSlice';

type Tools = readonly MarketingToolRecord[];

export const marketingToolsSlice = stateSlice('marketingTools', { homeScreen: [] as Tools }, () => ({
  setHomeScreenMarketingTools: (state, { marketingTools }: { marketingTools: Tools }) => ({
    ...state,
    homeScreen: marketingTools,
  }),
}));

export const { setHomeScreenMarketingTools } = marketingToolsSlice.actions;
