import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { steppedQuantity } from '@/goods/rules/cart/lines/lineQuantity';

/** The quantities that the owner has set. Each key is the id of a pack. */
export type ChosenQuantities = Readonly<Record<string, number>>;

/** One step up or down, or the new quantity. */
export type QuantityChange = 'add' | 'minus' | number;

export const changedQuantity = (pack: ProductRecord, change: QuantityChange) => {
  const quantity = toNumber(pack.quantity);
  if (typeof change === 'number') return Number.isNaN(change) ? quantity : change;
  return steppedQuantity(pack, quantity, change === 'add');
};

/** The quantity for a typed number. If the number isn't whole, the quantity stays the same. */
export const typedQuantity = ({ quantity, max_qty }: ProductRecord, typed: unknown) => {
  const number = Number(typed);
  if (!(number > 0)) return 0;
  return Number.isInteger(number) ? Math.min(number, toNumber(max_qty)) : toNumber(quantity);
};

const drawn = new WeakMap<ProductRecord, ProductRecord>();

/** Returns the same record for the same quantity, so that only rows with a new quantity are redrawn. */
const withQuantity = (pack: ProductRecord, quantity: number) => {
  const last = drawn.get(pack);
  if (last?.quantity === quantity) return last;
  const next = { ...pack, quantity };
  drawn.set(pack, next);
  return next;
};

/** Each pack with the quantity that the owner has set, or else with its quantity in the cart. */
export const withChosenQuantities = (
  packs: readonly ProductRecord[],
  chosen: ChosenQuantities,
  cart: Readonly<Record<string, Pick<CartProductEntry, 'quantity'>>>,
) => packs.map((pack) => withQuantity(pack, chosen[pack.id] ?? cart[pack.id]?.quantity ?? 0));
