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
import { goods } from '@/goods/feature';
import { home } from '@/home/feature';
import { marketing } from '@/marketing/feature';
import { messages } from '@/messages/feature';
import { orders } from '@/orders/feature';
import { profile } from '@/profile/feature';
import { rewards } from '@/rewards/feature';
import { scanner } from '@/scanner/feature';
import { storetools } from '@/storetools/feature';
import { suppliers } from '@/suppliers/feature';
import { vouchers } from '@/vouchers/feature';
import { wallet } from '@/wallet/feature';
import { kitScreens } from './kitScreens';
import { testPayment } from './testPayment';

/**
 * All features of the app. A feature may only import from the features before it. A test checks this. If a feature
 * needs another feature's data at the start, it has to wait for that data.
 */
export const features: readonly Feature[] = [
  profile,
  goods,
  marketing,
  rewards,
  vouchers,
  credit,
  catalog,
  education,
  auth,
  checkout,
  cart,
  orders,
  scanner,
  suppliers,
  storetools,
  wallet,
  messages,
  eservices,
  home,
  account,
  kitScreens,
  ...(envConfig.production ? [] : [testPayment]),
];
