import type { Feature } from '@/core/feature';

export const home: Feature = {
  screens: { ProductHome: () => import('./screens/ProductHome') },
  nextScreens: {
    ProductHome: ['Search', 'ProductShelfUI', 'BuyLandingPage', 'OrderHome', 'OrderPerMerchant', 'OrderConfirm'],
  },
};
