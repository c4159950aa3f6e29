import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';

/** The products that were chosen on a screen, by id. Each has its quantity. */
export type Selection = Readonly<Record<string, ProductRecord>>;

export const least = ({ min_qty }: ProductRecord) => Math.max(1, toNumber(min_qty));
const most = ({ max_qty }: ProductRecord) => toNumber(max_qty) || Number.POSITIVE_INFINITY;

/** From 0, one step up goes directly to the minimum. */
export const oneMore = (product: ProductRecord, quantity: number) =>
  quantity >= most(product) ? quantity : Math.max(quantity + 1, least(product));

/** From the minimum, one step down goes directly to 0. */
export const oneLess = (product: ProductRecord, quantity: number) => (quantity > least(product) ? quantity - 1 : 0);

export const withQuantity = (selection: Selection, product: ProductRecord, quantity: number): Selection => {
  const { [product.id]: _, ...others } = selection;
  return quantity > 0 ? { ...others, [product.id]: { ...product, quantity } } : others;
};
