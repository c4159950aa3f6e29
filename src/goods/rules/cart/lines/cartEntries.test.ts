import type { ProductRecord } from '@/contract/records/product';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { processAddToCartData } from './processAddToCartData';
import { handleProcessToUpdateCart, withdrawnEntries } from './refreshedEntries';

const soap: ProductRecord = {
  id: 'soap',
  merchant_id: '1',
  price: 0.25,
  max_qty: 9,
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
};
const marked = {
  ...cartEntry('soap', 2, { is_sponsored: 1, sponsored_search_id: 'ad' }),
  addedAt: '5',
  cart_item_birth: '4',
  isDiscoveryItem: true,
  fromCashbackBundle: true,
};

test('a chosen product becomes a cart entry, and an entry that was there before keeps its age and marks', () => {
  const products = [
    { ...soap, quantity: 1, discountRate: 50 },
    { ...soap, id: 'none', quantity: 0 },
    { ...soap, id: 'new', quantity: 3 },
  ];
  jest.useFakeTimers({ now: 9 });
  const entries = processAddToCartData({ products, objProductList: { soap: marked } });
  jest.useRealTimers();
  const marks = { cart_item_birth: '4', isDiscoveryItem: true, fromCashbackBundle: true };
  expect(entries).toEqual({
    soap: {
      quantity: 1,
      amount: 0.13,
      merchant_id: '1',
      addedAt: '5',
      ...marks,
      productInfo: { ...products[0], ...marks },
    },
    new: expect.objectContaining({ quantity: 3, amount: 0.75, addedAt: '9', cart_item_birth: '9' }),
  });
});

test('a line never has more pieces than the stock of its product', () => {
  const products = [{ ...soap, price: 10, max_qty: 1 }];
  expect(handleProcessToUpdateCart({ products, cartProducts: [marked] })).toMatchObject({
    soap: { quantity: 1, amount: 10, productInfo: { quantity: 1 } },
  });
});

test('a newer record of a product changes its price in the cart, but not what the owner has chosen', () => {
  const fresh = { ...soap, quantity: 7, price: 10, discountFromSku: 10 };
  const { soap: refreshed, ...others } = handleProcessToUpdateCart({
    products: [fresh, { ...soap, id: 'elsewhere' }],
    cartProducts: [marked, cartEntry('rice', 1)],
  });
  expect(others).toEqual({});
  expect(refreshed).toMatchObject({
    quantity: 2,
    amount: 18,
    addedAt: '5',
    cart_item_birth: '4',
    isDiscoveryItem: true,
    fromCashbackBundle: true,
    productInfo: { price: 10, quantity: 2, sponsored_search_id: 'ad', isDiscoveryItem: true, fromCashbackBundle: true },
  });
});

const bundle = cartEntry('1#uptrade_bundle#rice', 1, {
  itemType: 'uptrade_bundle',
  bundleProducts: [
    { id: 'soap', price: 1, quantity: 2 },
    { id: 'salt', price: 20 },
  ],
});

test('a cashback bundle costs what its products cost now', () => {
  const products = [{ ...soap, price: 10, discountFromSku: 5 }];
  expect(handleProcessToUpdateCart({ products, cartProducts: [bundle] })).toMatchObject({
    [bundle.productInfo.id]: { amount: 39, productInfo: { price: 39, bundleProducts: [{ price: 19 }, { price: 20 }] } },
  });
});

test.each<[string, Partial<ProductRecord>, string[], string[]]>([
  ['still sold', {}, [], []],
  ['hidden', { isHide: '1' }, [], ['soap', bundle.productInfo.id]],
  ['sold out', { is_available: 0 }, [], ['soap', bundle.productInfo.id]],
  ['hidden by a promotion', { IsAvailableFromHidePromo: 0 }, [], ['soap', bundle.productInfo.id]],
  ['not sold any more', { is_disabled: 1 }, [], ['soap', bundle.productInfo.id]],
  ['not to be had', { max_qty: undefined }, [], ['soap', bundle.productInfo.id]],
  ['in stock, but with fewer pieces than its bundle needs', { max_qty: 1 }, [], [bundle.productInfo.id]],
  ['still sold, and another product is gone', {}, ['rice', 'elsewhere'], ['rice']],
])("if the soap is %s, the entries that can't be ordered leave the cart", (_, fields, withdrawnIds, left) => {
  const cartProducts = [marked, cartEntry('rice', 1), bundle];
  expect(withdrawnEntries({ products: [{ ...soap, ...fields }], cartProducts, withdrawnIds })).toEqual(left);
});
