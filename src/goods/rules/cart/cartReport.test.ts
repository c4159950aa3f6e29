import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { type CartMoment, dueReport, type SentCart } from './cartReport';
import { cartEntry } from './cartSamples';

const before = { soap: cartEntry('soap', 1) };
const cart = { soap: cartEntry('soap', 2) };
const empty = {};
const shop = 'SearchBrandCategoryActivity';
const [done, confirm, dates] = ['OrderCompleteActivity', 'ConfirmOrderActivity', 'DeliveryDateSelectionActivity'];

const moment = (previousScreen: string, currentScreen: string, more: Partial<CartMoment> = {}): CartMoment => ({
  cart,
  previousScreen,
  currentScreen,
  checkoutMerchantIds: null,
  ...more,
});
const ordered = { cart: empty, checkoutMerchantIds: ['1'] };
const changed: SentCart = { cart: before, lastFilled: cart };
const unchanged: SentCart = { cart, lastFilled: cart };

test.each<[string, CartMoment, SentCart, object | undefined]>([
  ['first of all', moment('', 'MerchantSelection'), {}, { action: 'UPDATE' }],
  ['first of all, though empty', moment('', 'MerchantSelection', { cart: empty }), {}, { cart: empty }],
  ['in the cart', moment(shop, 'KartActivity'), {}, undefined],
  ['while choosing', moment('SKUActivity', 'QuantitySelectionActivity'), changed, undefined],
  ['after choosing', moment('QuantitySelectionActivity', 'MerchantSelection'), changed, { action: 'UPDATE' }],
  ['after looking round', moment(shop, 'MerchantSelection'), unchanged, undefined],
  ['elsewhere', moment('MerchantSelection', 'AccountActivity'), changed, undefined],
  ['on the way to a date', moment(confirm!, dates!), changed, { action: 'CHECKOUT', checkoutMerchantIds: null }],
  [
    'once ordered',
    moment('Pay', done!, ordered),
    unchanged,
    { action: 'PLACE_ORDER', cart, checkoutMerchantIds: ['1'] },
  ],
  [
    'once ordered at once',
    moment(confirm!, done!, ordered),
    unchanged,
    { action: 'CHECKOUT', checkoutMerchantIds: ['1'] },
  ],
  [
    'when more is added after the order',
    moment('Pay', done!, { cart: before }),
    { cart: empty, lastFilled: cart },
    { action: 'UPDATE', cart: before, checkoutMerchantIds: null },
  ],
])('%s', (_, now, sent, expected) => {
  const due = dueReport(now, sent);
  if (expected) expect(due).toMatchObject(expected);
  else expect(due).toBeUndefined();
});

test('before the owner places the orders of several suppliers together, the service gets the current cart', () => {
  keyValueStore.set(featureFlagKeys.SIMPLIFY_ORDERING, true);
  expect(dueReport(moment('MyCart', confirm!), changed)).toMatchObject({ action: 'UPDATE', cart });
});
