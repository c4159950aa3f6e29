import type { Feature } from '@/core/feature';
import { CartButton } from './components/cartButton/CartButton';
import { MerchantCartOpener } from './components/MerchantCartOpener';
import { cartStack, signedInRoutes } from './routes';

export const cart: Feature = {
  screens: {
    OrderHome: () => import('./screens/OrderHome'),
    OrderPerMerchant: () => import('./screens/OrderPerMerchant'),
  },
  nextScreens: { OrderHome: ['OrderPerMerchant', 'OrderConfirm', 'OrderDelivery', 'PaymentDetails'] },
  stacks: {
    CartStack: {
      routes: cartStack,
      handDown: (route, opened) => (route === 'OrderHome' ? opened : undefined),
      Guide: MerchantCartOpener,
    },
  },
  routes: signedInRoutes,
  frame: [() => import('./components/CartKeeper').then((keeper) => keeper.CartKeeper)],
  slots: { CartButton },
};
