import type { Feature } from '@/core/feature';
import { bannersSlice } from './state/bannersSlice';
import { contentCardsSlice } from './state/contentCardsSlice';
import { customListSlice } from './state/customListSlice';
import { marketingToolsSlice } from './state/marketingToolsSlice';

export const home: Feature = {
  screens: { ProductHome: () => import('./screens/ProductHome') },
  nextScreens: { ProductHome: ['ProductShelfUI', 'BuyLandingPage'] },
  state: [
    { slice: contentCardsSlice },
    { slice: bannersSlice },
    { slice: customListSlice },
    { slice: marketingToolsSlice },
  ],
};
