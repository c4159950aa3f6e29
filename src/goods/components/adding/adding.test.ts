import { add_to_cart } from '@/analytics/events/cart';
import type { ProductRecord } from '@/contract/records/product';
import { productRefreshEvents, subscribeAppEvent } from '@/core/events';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { addToCart, myCartSlice, purgeCart } from '@/goods/state/myCartSlice';
import { productQuantitySlice } from '@/goods/state/productQuantitySlice';
import { storeProducts } from '@/goods/state/products/storeProducts';
import { productsReducers, productsSlice } from '@/goods/state/productsSlice';
import { texts } from '@/goods/texts';
import { showToast } from '@/platform/messages/toast';
import { handleLeanplumAddToCartEvent } from './addToCartEvent';
import { addToCartWithPopUp } from './addToCartWithPopUp';
import { onAddToCart } from './onAddToCart';
import { updateCartWithLatestData } from './updateCartWithLatestData';

jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
jest.mock('@/analytics/events/cart', () => ({ add_to_cart: jest.fn() }));

connectSlices(myCartSlice, productQuantitySlice, productsSlice);
const cart = () => read(myCartSlice.selectors.objProductList);
const soap: ProductRecord = {
  id: 'soap',
  mother_product_id: 'family',
  merchant_id: '7',
  price: 10,
  max_qty: 9,
  display_name: 'Soap',
  is_available: 1,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
};

beforeEach(() => {
  jest.clearAllMocks();
  dispatch(purgeCart());
});

test.each<[string, Partial<ProductRecord>, boolean]>([
  ['one that can be ordered', { quantity: 2 }, true],
  ['none of it', { quantity: 0 }, false],
  ['a product that may be hidden', { quantity: 2, isHide: undefined }, false],
  ['one that came with the app', { quantity: 2, is_preloaded: 1 }, false],
  ['one without a supplier', { quantity: 2, merchant_id: undefined }, false],
])('adding %s', async (_, fields, isAdded) => {
  const isAdding: boolean[] = [];
  const addToCartEventCb = jest.fn();
  await onAddToCart({ product: { ...soap, ...fields }, setIsAdding: (is) => isAdding.push(is), addToCartEventCb });
  expect(isAdding).toEqual([true, false]);
  expect(Object.keys(cart())).toEqual(isAdded ? ['soap'] : []);
  expect(read(productQuantitySlice.selectors.popUpDetails)).toHaveLength(isAdded ? 1 : 0);
  expect(addToCartEventCb).toHaveBeenCalledTimes(isAdded ? 1 : 0);
  expect(showToast).toHaveBeenCalledTimes(isAdded ? 0 : 1);
  dispatch(productQuantitySlice.actions.updatePopUp({ popUpDetails: [] }));
});

test('the prices of the cart load again if a product may have been added at an old price', async () => {
  const refresh = jest.fn();
  const stop = subscribeAppEvent(productRefreshEvents.onRefreshProductsCart, refresh);
  const box = { ...soap, id: 'box', quantity: 1 };
  const products = [{ ...soap, wholesaleItems: [box] }];
  // These products come from an earlier run of the app.
  dispatch(productsReducers({ products }));
  await onAddToCart({ product: box });
  expect(refresh).toHaveBeenCalledTimes(1);
  // More of the same doesn't load them once more.
  await onAddToCart({ product: { ...box, quantity: 2 } });
  expect(refresh).toHaveBeenCalledTimes(1);
  storeProducts(products);
  await onAddToCart({ product: { ...soap, quantity: 1 } });
  expect(refresh).toHaveBeenCalledTimes(1);
  await onAddToCart({ product: { ...box, price: 8 } });
  expect(refresh).toHaveBeenCalledTimes(2);
  // The box has loaded again, without the product that it belongs to.
  storeProducts([{ ...box, price: 12 }]);
  await onAddToCart({ product: { ...box, price: 12 } });
  expect(refresh).toHaveBeenCalledTimes(2);
  stop();
});

test('a message says why nothing was added', () => {
  const entries = { soap: cartEntry('soap', 2) };
  for (const added of [entries, entries, {}]) addToCartWithPopUp(added);
  expect(jest.mocked(showToast).mock.calls.map(([message]) => message)).toEqual([
    texts.ALREADY_IN_CART,
    texts.UNABLE_TO_ADD_TO_CART,
  ]);
});

test('a product that a screen shows has its quantity in the cart, and the cart gets its newer record', () => {
  dispatch(addToCart({ soap: { ...cartEntry('soap', 3, { merchant_id: '7' }), isDiscoveryItem: true } }));
  const shown = updateCartWithLatestData([
    { ...soap, quantity: 8 },
    { ...soap, id: 'box' },
  ]);
  expect(shown.map(({ quantity }) => quantity)).toEqual([3, 0]);
  expect(cart()).toEqual({ soap: expect.objectContaining({ quantity: 3, amount: 30, isDiscoveryItem: true }) });
  const known = cart();
  updateCartWithLatestData([soap]);
  expect(cart()).toBe(known);
});

test('an added product sends its event, and a quantity of 0 sends none', () => {
  dispatch(addToCart({ soap: cartEntry('soap', 3, { merchant_id: '7' }), rice: cartEntry('rice', 1) }));
  const promoData = {
    promotion_id: '5',
    voucher_code: 'SOAP',
    promo_type: 'DYNAMIC_REBATE',
    rebate_type: 'ABSOLUTE',
    rebate_value: 2,
    metric: 'order_quantity',
    target_value: 2,
  };
  const prod = { ...soap, quantity: 2, discountRate: 5, promoData };
  handleLeanplumAddToCartEvent({
    prod,
    currentScreen: 'SKUActivity',
    selectedTab: 'lowest_price_tab',
    otherParams: { component: 'list', current_screen_name: 'other' },
  });
  expect(add_to_cart).toHaveBeenCalledWith({
    parameters: expect.objectContaining({
      Promo: '5',
      amount: '9.5',
      'product ID': 'soap',
      Quantity: '2',
      Rebate: '2',
      'Cart Size': '300.00',
      vouchersApplied: '5',
      component: 'list',
      current_screen_name: 'SKUActivity',
      filter_applied: expect.stringMatching(/./),
    }),
  });
  handleLeanplumAddToCartEvent({ prod: { ...prod, quantity: 0 }, currentScreen: 'SKUActivity' });
  expect(add_to_cart).toHaveBeenCalledTimes(1);
});
