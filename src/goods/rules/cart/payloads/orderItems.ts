import type { CartProductEntry } from '@/contract/records/cart';
import type { NewOrderItem } from '@/contract/records/order';
import type { ProductRecord } from '@/contract/records/product';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import {
  ATC_UPTRADE_BUNDLE_REBATE_VALUE,
  isItemUptradeBundle,
  uptradeBundleId,
} from '@/goods/rules/cart/lines/uptrade';

const earnsCashback = ({ isDiscoveryItem, ...product }: ProductRecord, ids: ReadonlySet<string>) =>
  isDiscoveryItem && ids.has(uptradeBundleId(product));

type OrderedItem = Partial<Pick<NewOrderItem, 'merchant_id' | 'product_id' | 'quantity'>> & {
  amount?: { value?: unknown };
};

/** A text that is the same for the same goods in the same quantities. Free goods don't count, as a deal may add them. */
export const goodsKey = (items: readonly OrderedItem[]) =>
  items
    .filter(({ amount }) => Number(amount?.value ?? 1) !== 0)
    .map(({ merchant_id, product_id, quantity }) => [merchant_id, product_id, quantity].join(' '))
    .sort()
    .join();

/** True if the order has a cashback bundle and the product for which the bundle was offered. */
export const earnsBundleCashback = (entries: readonly CartProductEntry[]) => {
  const ids = new Set(entries.map(({ productInfo }) => productInfo.id));
  return entries.some(({ quantity, productInfo }) => quantity > 0 && earnsCashback(productInfo, ids));
};

/** The lines of an order. If the owner orders a product alone and also in a bundle, the order has one line for both. */
export const generateCreateOrderItems = (entries: readonly CartProductEntry[] = []): NewOrderItem[] => {
  const ids = new Set(entries.map(({ productInfo }) => productInfo.id));
  const bundle = entries.find(({ productInfo }) => isItemUptradeBundle(productInfo))?.productInfo;
  const companions = new Map((bundle?.bundleProducts ?? []).filter(({ id }) => id).map((item) => [item.id, item]));

  const lines = entries
    .filter(({ quantity, productInfo }) => quantity > 0 && !isItemUptradeBundle(productInfo))
    .map(({ quantity, amount, merchant_id, productInfo }): NewOrderItem => {
      const { id, display_name = '' } = productInfo;
      const companion = companions.get(id);
      companions.delete(id);
      return {
        merchant_id: productInfo.merchant_id ?? merchant_id,
        quantity: quantity + (companion ? (companion.quantity ?? 1) : 0),
        product_id: id,
        amount: { value: roundNumberToTwoDecimals(toNumber(amount) + toNumber(companion?.price)) },
        name: display_name,
        ...(earnsCashback(productInfo, ids) && { cashback_bundle: { rebate_value: ATC_UPTRADE_BUNDLE_REBATE_VALUE } }),
      };
    });
  const others = [...companions.values()].map(
    ({ id, merchant_id, quantity = 1, price, display_name = '' }): NewOrderItem => ({
      merchant_id: merchant_id ?? bundle?.merchant_id ?? '',
      quantity,
      product_id: id,
      amount: { value: roundNumberToTwoDecimals(price) },
      name: display_name,
    }),
  );
  return [...lines, ...others];
};
