/*
 * Checks the orders of products, packs and cart lines. Each test gives short records in a mixed
 * order and compares the sorted ids, so a wrong sorting key or direction shows up as a wrong
 * sequence.
 */
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import {
  getPotentialProduct,
  sortEditCartProducts,
  sortProduct,
  sortProducts,
  sortRecommendedProducts,
} from './orders';

/**
 * The defaults make records equal in the first sorting keys, so that only the fields a test passes
 * decide the order.
 */
const product = (id: string, fields: Partial<ProductRecord> = {}) =>
  ({
    id,
    isTotalOutOfStock: false,
    isAdvertisementWholeSale: '0',
    overallMaxPotentailRebate: 0,
    ...fields,
  }) as ProductRecord;
const ids = (products: readonly Partial<ProductRecord>[]) => products.map(({ id }) => id).join(' ');

test('products in stock come first, and among them adverts, then the highest rewards, then names', () => {
  const products = [
    product('sold out', { isTotalOutOfStock: true, isAdvertisementWholeSale: '1' }),
    product('Beta', { brand_name: 'Beta' }),
    product('alpha2', { brand_name: 'alpha', display_name: 'b' }),
    product('alpha1', { brand_name: 'alpha', display_name: 'a' }),
    product('coins', { overallMaxPotentailRebate: 5 }),
    product('more coins', { overallMaxPotentailRebate: 12 }),
    product('advert', { isAdvertisementWholeSale: '1' }),
  ];
  // The sold-out advert is last because stock is compared before adverts. Brands are compared in
  // lower case here, which puts alpha before Beta.
  expect(ids(sortProducts(products))).toBe('advert more coins coins alpha1 alpha2 Beta sold out');
  // This order compares brands as they are written, so the capital B comes before the small a.
  expect(ids(sortProduct(products.slice(1, 4)))).toBe('Beta alpha1 alpha2');
  expect(ids(sortProducts([product('1'), product('2')]))).toBe('1 2');
});

// Here b has place 0 and a has place 1, while x and c share place 2 and keep their given order.
test('recommended products have the order of their ids, and the others follow', () => {
  expect(
    ids(
      sortRecommendedProducts(
        ['a', 'x', 'c', 'b'].map((id) => product(id)),
        ['b', 'a'],
      ),
    ),
  ).toBe('b a x c');
});

test('the pack with the highest price', () => {
  const packs = [product('1', { modifiedPrice: 9 }), product('2', { modifiedPrice: 80 }), product('3')];
  expect([getPotentialProduct(packs).id, getPotentialProduct([])]).toEqual(['2', {}]);
});

// The times are texts of different lengths: as text, 999 would count as newer than 1000. Both
// bundles have the oldest times, so only their kind can put them first.
test('the cart shows bundles first, and then the newest lines', () => {
  const entry = (id: string, addedAt: string, fields: Partial<ProductRecord> = {}) =>
    ({ addedAt, productInfo: product(id, fields) }) as CartProductEntry;
  const entries = [
    entry('old', '999'),
    entry('new', '1000'),
    entry('bundle', '1', { bundleProducts: [{ id: '1' }] }),
    entry('uptrade', '0', { itemType: 'uptrade_bundle' }),
  ];
  expect(sortEditCartProducts(entries).map(({ productInfo }) => productInfo.id)).toEqual([
    'uptrade',
    'bundle',
    'new',
    'old',
  ]);
});
