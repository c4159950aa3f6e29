import { ownMerchant } from '@/contract/settings';
import { hasFeature } from '../flags';
import type { Store } from '../store';
import type { World } from '../world';
import { type Merchant, merchantOf } from './merchants';

/**
 * A supplier with the delivery fee and the limits for this store. In the shop of the app's maker, they depend on the
 * store's feature flags.
 */
export const termsOf = (world: World, store: Store | undefined, merchant: Merchant): Merchant => {
  if (merchant.id !== ownMerchant.id) return merchant;
  if (hasFeature(world, store, 'IS_SINGLE_MISSION_DELIVERY_ENABLED')) {
    return { ...merchant, shipping_fee: 40, minimum_order: 1500 };
  }
  return hasFeature(world, store, 'IS_SMALL_ORDER_FEE_ENABLED') ? { ...merchant, minimum_order: 2500 } : merchant;
};

export const supplierFor = (world: World, store: Store, merchantId: string) => {
  const merchant = merchantOf(merchantId);
  return merchant && termsOf(world, store, merchant);
};

/** The smallest sum that can be ordered. */
export const smallestOrder = ({ allowed_checkout_amount, minimum_order }: Merchant) =>
  allowed_checkout_amount ?? minimum_order;
