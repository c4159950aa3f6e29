import type { ProductRecord } from '@/contract/records/product';

type Pack = Partial<ProductRecord>;

/** True if the pack can't be ordered now, because it is sold out or hidden by a promotion. */
export const isHidden = ({ is_available, isHide, IsAvailableFromHidePromo }: Pack) =>
  is_available !== 1 || isHide === '1' || IsAvailableFromHidePromo !== 1;

/** True if the pack isn't sold any more. */
export const isDeletedProduct = ({ is_disabled, isDeleteFromHidePromo }: Pack) =>
  String(is_disabled) === '1' || String(isDeleteFromHidePromo) === '1';

/** True if the product is out of stock in all its packs. */
export const isTotalSKUOOS = ({ isTotalOutOfStock }: Pack) => Boolean(isTotalOutOfStock);

/** True if the product is out of stock in all its packs, or isn't sold any more. */
export const isOutOfStock = (product: Pack) => isTotalSKUOOS(product) || isDeletedProduct(product);
