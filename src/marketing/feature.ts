import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { bannersSlice } from './state/bannersSlice';
import { contentCardsSlice } from './state/contentCardsSlice';
import { customListSlice } from './state/customListSlice';
import { marketingToolsSlice } from './state/marketingToolsSlice';

const tools = () => import('./requests/marketingTools');

const loads = {
  getContentCards: () => tools().then(({ getContentCards }) => getContentCards()),
  getBanners: (isAgain: boolean) => tools().then(({ getBanners }) => getBanners(isAgain)),
  getCustomList: () => tools().then(({ getCustomList }) => getCustomList()),
};

export const marketing: Feature = {
  state: [
    { slice: contentCardsSlice },
    { slice: bannersSlice },
    { slice: customListSlice },
    { slice: marketingToolsSlice },
  ],
  useStartUp: () => useLoadsAtStart(loads),
};
