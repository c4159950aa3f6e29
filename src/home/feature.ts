import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { bannersSlice } from './state/bannersSlice';
import { contentCardsSlice } from './state/contentCardsSlice';
import { customListSlice } from './state/customListSlice';
import { marketingToolsSlice } from './state/marketingToolsSlice';

const marketing = () => import('./requests/marketingTools');

const loads = {
  getContentCards: () => marketing().then(({ getContentCards }) => getContentCards()),
  getBanners: () => marketing().then(({ getBanners }) => getBanners()),
  getCustomList: () => marketing().then(({ getCustomList }) => getCustomList()),
};

export const home: Feature = {
  screens: { ProductHome: () => import('./screens/ProductHome') },
  nextScreens: {
    ProductHome: ['Search', 'ProductShelfUI', 'BuyLandingPage', 'OrderHome', 'OrderPerMerchant', 'OrderConfirm'],
  },
  useStartUp: () => useLoadsAtStart(loads),
  state: [
    { slice: contentCardsSlice },
    { slice: bannersSlice },
    { slice: customListSlice },
    { slice: marketingToolsSlice },
  ],
};
