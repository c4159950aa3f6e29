import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { toCartEntry } from './cartEntry';

/** The smallest and the largest quantity that a line can have. */
export const quantityLimits = ({ min_qty, max_qty }: Partial<ProductRecord>) => ({
  minimum: toNumber(min_qty) || 1,
  maximum: toNumber(max_qty) || 10_000,
});

/** The quantity after a press of plus or minus. A line can't have a quantity between 0 and the minimum. */
export const steppedQuantity = (product: Partial<ProductRecord>, quantity: number, isUp: boolean) => {
  const { minimum } = quantityLimits(product);
  if (isUp) return quantity < minimum ? minimum : quantity + 1;
  return quantity > minimum ? quantity - 1 : 0;
};

/** A copy of the cart line with a new quantity. */
export const withQuantity = (entry: CartProductEntry, quantity: number) =>
  toCartEntry(entry.productInfo, { quantity, discount: entry.productInfo.discountRate, known: entry });
