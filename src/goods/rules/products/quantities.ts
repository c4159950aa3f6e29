import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { steppedQuantity } from '@/goods/rules/cart/lines/lineQuantity';

/** What the owner has set, by the id of the pack. What isn't there follows the cart. */
export type ChosenQuantities = Readonly<Record<string, number>>;

/** One step, or the quantity itself. */
export type QuantityChange = 'add' | 'minus' | number;

export const changedQuantity = (pack: ProductRecord, change: QuantityChange) => {
  const quantity = toNumber(pack.quantity);
  if (typeof change === 'number') return Number.isNaN(change) ? quantity : change;
  return steppedQuantity(pack, quantity, change === 'add');
};

/** A typed number. Parts of a piece can't be ordered: such a number changes nothing. */
export const typedQuantity = ({ quantity, max_qty }: ProductRecord, typed: unknown) => {
  const number = Number(typed);
  if (!(number > 0)) return 0;
  return Number.isInteger(number) ? Math.min(number, toNumber(max_qty)) : toNumber(quantity);
};

const drawn = new WeakMap<ProductRecord, ProductRecord>();

/** The same record for the same quantity, so that a change draws its own row alone. */
const withQuantity = (pack: ProductRecord, quantity: number) => {
  const last = drawn.get(pack);
  if (last?.quantity === quantity) return last;
  const next = { ...pack, quantity };
  drawn.set(pack, next);
  return next;
};

/** Each pack with the quantity that was set, else with that of the cart. */
export const withChosenQuantities = (
  packs: readonly ProductRecord[],
  chosen: ChosenQuantities,
  cart: Readonly<Record<string, Pick<CartProductEntry, 'quantity'>>>,
) => packs.map((pack) => withQuantity(pack, chosen[pack.id] ?? cart[pack.id]?.quantity ?? 0));
