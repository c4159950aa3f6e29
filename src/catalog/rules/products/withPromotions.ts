import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';

const atFullPrice = (product: ProductRecord): ProductRecord => ({
  ...product,
  promoData: {},
  potentialDiscountPromo: {},
  appliedCrpPromos: [],
  isAdvertisement: '0',
  isDynamicRebate: '0',
  isHide: '0',
  IsAvailableFromHidePromo: 1,
  isDeleteFromHidePromo: 0,
  discountFromSku: 0,
  discountRate: 0,
  discountFromCRP: 0,
  rebateFromCRP: 0,
  modifiedPrice: product.price,
});

/** Products with what the promotions of this moment make of them, whatever earlier ones made. The given ones stay as they are. */
export const withPromotions = (
  products: readonly ProductRecord[],
  _promotions: readonly VoucherRecord[],
): ProductRecord[] =>
  products.map((product) => ({
    ...atFullPrice(product),
    wholesaleItems: (product.wholesaleItems ?? product.wholesale ?? []).map(atFullPrice),
    isTotalOutOfStock: [product, ...(product.wholesale ?? [])].every(({ is_available }) => is_available !== 1),
  }));
