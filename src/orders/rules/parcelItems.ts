import type { CashbackBundle, OrderMeta, ParcelItem, ParcelRecord } from '@/contract/records/order';
import { parseJSONObjectString } from '@/core/values/json';
import { sum, toNumber } from '@/core/values/numbers';

const priceOf = ({ amount, quantity = 0 }: ParcelItem) => (quantity ? toNumber(amount?.value) / quantity : 0);

const withQuantity = (item: ParcelItem, quantity: number): ParcelItem => ({
  ...item,
  quantity,
  amount: { value: String(priceOf(item) * quantity) },
});

const isOf =
  (id: unknown) =>
  ({ product_id }: ParcelItem) =>
    String(product_id) === String(id);

const inclusionsOf = (bundle: CashbackBundle, items: readonly ParcelItem[]): ParcelItem[] =>
  bundle.bundleProducts.map(({ id, quantity, name = '' }) => ({
    ...withQuantity(items.find(isOf(id)) ?? {}, quantity || 1),
    product_id: id,
    bundle_id: bundle.id,
    name,
  }));

/**
 * Splits the ordered items into the lists that the screen shows. Items of a cashback bundle are listed with the bundle.
 * If the owner has ordered more of an item than the bundle contains, the rest is in `inStockParcelItems`.
 */
export const parcelItems = (parcels: readonly ParcelRecord[] = []) => {
  const items = parcels.flatMap((parcel) => parcel.items ?? []);
  const { merchant_id = '', meta } = parcels[0] ?? {};
  const { ows_cashback_bundles: bundles } = parseJSONObjectString<OrderMeta>(meta);
  // The parcel may have the bundles of all suppliers. The id of a bundle begins with the id of its supplier.
  const bundle = bundles?.find(({ id }) => id.startsWith(merchant_id && `${merchant_id}#`));
  const bundled = ({ product_id }: ParcelItem) =>
    bundle?.bundleProducts.find(({ id }) => String(id) === String(product_id))?.quantity ?? 0;
  const cashbackInclusions = bundle ? inclusionsOf(bundle, items) : [];
  return {
    cashbackInclusions,
    cashbackAmount: sum(cashbackInclusions.map(({ amount }) => amount?.value)),
    inStockParcelItems: items
      .filter(({ quantity }) => quantity)
      .map((item) => (bundled(item) ? withQuantity(item, toNumber(item.quantity) - bundled(item)) : item))
      .filter(({ quantity = 0 }) => quantity > 0),
    outOfStockParcelItems: items.filter(({ quantity }) => !quantity),
  };
};
