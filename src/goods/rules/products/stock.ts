import type { ProductRecord } from '@/contract/records/product';

type Pack = Partial<ProductRecord>;

/** It can't be ordered now: sold out, or hidden by a promotion. */
export const isHidden = ({ is_available, isHide, IsAvailableFromHidePromo }: Pack) =>
  is_available !== 1 || isHide === '1' || IsAvailableFromHidePromo !== 1;

/** It isn't sold any more. */
export const isDeletedProduct = ({ is_disabled, isDeleteFromHidePromo }: Pack) =>
  String(is_disabled) === '1' || String(isDeleteFromHidePromo) === '1';

/** The product is out of stock in all its packs. */
export const isTotalSKUOOS = ({ isTotalOutOfStock }: Pack) => Boolean(isTotalOutOfStock);

/** There is nothing of it to order, now or ever. */
export const isOutOfStock = (product: Pack) => isTotalSKUOOS(product) || isDeletedProduct(product);
