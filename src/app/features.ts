import { account } from '@/account/feature';
import { auth } from '@/auth/feature';
import { cart } from '@/cart/feature';
import { catalog } from '@/catalog/feature';
import { checkout } from '@/checkout/feature';
import type { Feature } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { credit } from '@/credit/feature';
import { education } from '@/education/feature';
import { eservices } from '@/eservices/feature';
import { home } from '@/home/feature';
import { messages } from '@/messages/feature';
import { orders } from '@/orders/feature';
import { rewards } from '@/rewards/feature';
import { scanner } from '@/scanner/feature';
import { storetools } from '@/storetools/feature';
import { suppliers } from '@/suppliers/feature';
import { vouchers } from '@/vouchers/feature';
import { wallet } from '@/wallet/feature';
import { kitScreens } from './kitScreens';
import { testPayment } from './testPayment';

/** Everything the app is made of. */
export const features: readonly Feature[] = [
  auth,
  catalog,
  home,
  cart,
  checkout,
  vouchers,
  orders,
  wallet,
  credit,
  suppliers,
  eservices,
  rewards,
  account,
  storetools,
  messages,
  scanner,
  education,
  kitScreens,
  ...(envConfig.production ? [] : [testPayment]),
];
