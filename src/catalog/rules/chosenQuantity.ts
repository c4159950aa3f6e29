import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';

/** The products that the owner has chosen on a screen, by id. Their `quantity` is the chosen quantity. */
export type Selection = Readonly<Record<string, ProductRecord>>;

export const least = ({ min_qty }: ProductRecord) => Math.max(1, toNumber(min_qty));
const most = ({ max_qty }: ProductRecord) => toNumber(max_qty) || Number.POSITIVE_INFINITY;

/** The quantity after a press on the plus button. From 0, it goes directly to the product's minimum. */
export const oneMore = (product: ProductRecord, quantity: number) =>
  quantity >= most(product) ? quantity : Math.max(quantity + 1, least(product));

/** The quantity after a press on the minus button. From the product's minimum, it goes directly to 0. */
export const oneLess = (product: ProductRecord, quantity: number) => (quantity > least(product) ? quantity - 1 : 0);

export const withQuantity = (selection: Selection, product: ProductRecord, quantity: number): Selection => {
  const { [product.id]: _, ...others } = selection;
  return quantity > 0 ? { ...others, [product.id]: { ...product, quantity } } : others;
};
