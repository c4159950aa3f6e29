import { refreshEvents, useAppEventListener } from '@/core/events';
import type { Feature } from '@/core/feature';
import { isCrumbo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { ProductUpdatePopUp } from './components/headers/ProductUpdatePopUp';
import { navigateToBuyLandingPage, startMerchantSelectionTTIs } from './components/merchants/openMerchants';
import { SupplierLoading } from './components/merchants/SupplierLoading';
import { loadsAtStart } from './requests/atStart';
import { productStack, signedInRoutes, tabs } from './routes';
import { orderAgainCarouselSlice } from './state/orderAgainCarouselSlice';
import { recentSearchSlice } from './state/recentSearchSlice';
import { recommendationsSlice } from './state/recommendationsSlice';
import { searchMerchantNavigationLoggerSlice } from './state/searchMerchantNavigationLoggerSlice';
import { suggestionProductBlockSlice } from './state/suggestionProductBlockSlice';

export const catalog: Feature = {
  screens: {
    BuyLandingPage: () => import('./screens/BuyLandingPage'),
    Vudarur: () => import('./screens/Vudarur'),
    EserveUnserviceableScreen: () => import('./screens/EserveUnserviceableScreen'),
    MyTopItems: () => import('./screens/MyTopItems'),
    MerchantListingPage: () => import('./screens/MerchantListingPage'),
    Product: () => import('./screens/Product'),
    ProductCategories: () => import('./screens/ProductCategories'),
    ProductCatalog: () => import('./screens/ProductCatalog'),
    ProductShelfUI: () => import('./screens/ProductShelfUI'),
    Search: () => import('./screens/Search'),
  },
  state: [
    { slice: recommendationsSlice, saved: true },
    { slice: suggestionProductBlockSlice },
    { slice: orderAgainCarouselSlice },
    { slice: recentSearchSlice, saved: true },
    { slice: searchMerchantNavigationLoggerSlice },
  ],
  stacks: {
    ProductStack: {
      routes: productStack,
      firstRoute: () => (isCrumbo() || envConfig.HIDE_WALLETS ? 'Vudarur' : 'ProductHome'),
    },
  },
  routes: signedInRoutes,
  useStartUp: () => {
    const { getRecommendations, ...steps } = useLoadsAtStart(loadsAtStart);
    useAppEventListener({ eventName: refreshEvents.merchants, callBack: steps.getMerchants });
    return {
      ...steps,
      // `getSuggestionBlock` loads the promotions. They change prices, so load the recommended products after them.
      getSuggestionBlock: () => steps.getSuggestionBlock().then(getRecommendations),
      startMerchantSelectionTTIs,
    };
  },
  slots: { ProductUpdatePopUp, SupplierLoading },
  tabs,
  openTab: { Products: () => navigateToBuyLandingPage() },
};
