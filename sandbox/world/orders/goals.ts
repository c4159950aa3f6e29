import { cartBonusRecoItems } from '@/contract/catalog';
import { ownMerchant } from '@/contract/settings';
import { productOf } from '../catalog/products';
import { hasFeature } from '../flags';
import { sum } from '../money';
import type { Store } from '../store';
import type { World } from '../world';
import type { Goods } from './lineCoins';

const bonusGoods: readonly string[] = cartBonusRecoItems;

/**
 * The coins for large orders from the shop of the app's maker. They depend on the store's feature flags. `due` is the
 * price of the goods after all discounts on single products.
 */
export const largeOrderCoins = (
  world: World,
  store: Store,
  merchantId: string,
  goods: readonly Goods[],
  due: number,
) => {
  if (merchantId !== ownMerchant.id) return 0;
  const counting = goods.filter(({ pack }) =>
    bonusGoods.includes(productOf(world, pack.id)?.product_template_id ?? ''),
  );
  const forDelivery = hasFeature(world, store, 'IS_SINGLE_MISSION_DELIVERY_ENABLED') && due >= 2000;
  const forCart = hasFeature(world, store, 'IS_OWS_ENABLED') && sum(counting.map(({ amount }) => amount)) >= 3000;
  return (forDelivery ? 50 : 0) + (forCart ? 50 : 0);
};
