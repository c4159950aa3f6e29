/*
 * Checks which pack of a product supplies the price on a small card and how that price is written,
 * comparing only the fields that each row names.
 */
import type { ProductRecord } from '@/contract/records/product';
import { mapPricesDiscount } from './mapPricesDiscount';

const onSale = { promoData: { promo_type: 'DISCOUNT' }, discountRate: 10 };

test.each<[string, Partial<ProductRecord>[], object | undefined]>([
  ['its own price', [{ price: 1234.5 }, { price: 5 }], { priceText: '₱1,234.50', discountedPrice: 0 }],
  ['that of the pack on promotion', [{ price: 10 }, { price: 100, ...onSale }], { discountedPriceText: '₱90.00' }],
  ['that of the first pack that is sold', [{ price: 10, is_disabled: 1 }, { price: 20 }], { priceText: '₱20.00' }],
  ['none, when no pack is sold', [{ price: 10, is_disabled: 1 }], undefined],
  ['no discount without a rate', [{ price: 10, promoData: onSale.promoData }], { isPotentialPromoProduct: false }],
])('a small card shows %s', (_, variants, expected) => {
  // When every pack is disabled, no entry is left and the result is undefined, which
  // `toMatchObject` couldn't compare.
  if (expected) expect(mapPricesDiscount({ variants })).toMatchObject(expected);
  else expect(mapPricesDiscount({ variants })).toBeUndefined();
});
