import { waitFor } from '@testing-library/react-native';
import { screensHistorySlice, updateState } from '@/analytics/state/screensHistorySlice';
import { suggestionProductBlockSlice } from '@/catalog/state/suggestionProductBlockSlice';
import { CRPCriterias, RuleType } from '@/contract/promotions';
import type { ServerProduct } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { emitAppEvent, productRefreshEvents, refreshEvents } from '@/core/events';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch, read } from '@/core/state/store';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { DataContext } from '@/goods/state/dataContext';
import { addToCart, myCartSlice, purgeCart, setCheckoutMerchantIds } from '@/goods/state/myCartSlice';
import { productsSlice } from '@/goods/state/productsSlice';
import { sevenAmSlice } from '@/goods/state/sevenAmSlice';
import { superDealsSlice } from '@/goods/state/superDealsSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { notePayment } from '@/services/payments/paymentsOut';
import { type Asked, fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { offerTexts } from '@/vouchers/offerTexts';
import { keepPromotions } from '@/vouchers/requests/keepPromotions';
import { keepCart } from './keepCart';
import { refreshCart } from './refreshCart';

const mockToast = jest.fn();
jest.mock('@/ui/overlays/Toast', () => ({ Toast: ({ message }: { message: string }) => mockToast(message) }));

const store = connectSlices(
  sevenAmSlice,
  myCartSlice,
  productsSlice,
  screensHistorySlice,
  suggestionProductBlockSlice,
  superDealsSlice,
  vouchersSlice,
);

const sold = (id: string, more: Partial<ServerProduct> = {}): ServerProduct => ({
  id,
  merchant_id: '1',
  mother_product_id: id,
  price: 100,
  max_qty: 50,
  is_available: true,
  is_disabled: false,
  ...more,
});
const variablesOf = ({ body }: Asked) => JSON.parse(String(body)).variables;
const lines = () =>
  Object.values(read(myCartSlice.selectors.objProductList)).map(({ productInfo, amount }) => [productInfo.id, amount]);

let requests: Asked[];
let stop: () => void;
const start = async (catalog: ServerProduct[] | undefined) => {
  requests = fakeBackEnd(({ name }) => {
    if (name !== 'getProductsV2') return { body: { data: { response: [] } } };
    return catalog ? { body: { data: { response: { collection: catalog } } } } : { status: 503 };
  });
  const ends = [keepPromotions(), keepCart(refreshCart)];
  stop = () => {
    for (const end of ends) end();
  };
  await whenNoRequestRuns();
};
const sent = () => requests.filter(({ name }) => name === 'UPSERT_CART').map(variablesOf);

beforeEach(() => {
  mockToast.mockClear();
  dispatch(purgeCart());
  dispatch(updateVouchersState({ ...vouchersSlice.initialState, isDoneFetching: true, vouchersLoading: false }));
  DataContext.update({ merchants: [{ id: '1', fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE }] });
});
afterEach(() => stop());

test("a restored cart gets today's prices, loses what isn't in stock any more, and is then sent", async () => {
  dispatch(
    addToCart({
      soap: cartEntry('soap', 5, { display_name: 'Soap' }),
      gone: cartEntry('gone', 1, { display_name: 'Gone', size: '55 g' }),
      other: cartEntry('other', 1),
    }),
  );
  await start([sold('soap', { price: 110, max_qty: 2 }), sold('gone', { is_disabled: true })]);
  expect(lines()).toEqual([
    ['soap', 220],
    ['other', 100],
  ]);
  expect(mockToast.mock.calls).toEqual([[expect.stringMatching(/: 3 x Soap, Gone 55\u00a0g$/)]]);
  expect(sent()).toEqual([
    {
      action: 'UPDATE',
      checkoutMerchantIds: null,
      upsertCartItem: [expect.objectContaining({ price: 110 }), expect.anything()],
    },
  ]);
});

test('a cart that the service did not get is sent again once the owner has chosen goods', async () => {
  await start([]);
  const open = async (currentScreen: string) => {
    dispatch(updateState({ currentScreen }));
    await whenNoRequestRuns();
  };
  dispatch(addToCart({ soap: cartEntry('soap', 2) }));
  requests = fakeBackEnd(() => ({ status: 503 }));
  for (const screen of ['OrderCompleteActivity', 'ProductHome', 'Account']) await open(screen);
  expect(sent()).toHaveLength(1);
  requests = fakeBackEnd(() => ({ body: { data: { response: [] } } }));
  for (const screen of ['SKUActivity', 'ProductHome', 'Account']) await open(screen);
  expect(sent()).toMatchObject([{ upsertCartItem: [{ quantity: 2 }] }]);
});

test.each([
  ['an order was refused', refreshEvents.cart],
  ['the home is loaded anew', productRefreshEvents.onRefreshProductsCart],
])('when %s, the cart is refreshed again', async (_, event) => {
  const soap = sold('soap');
  dispatch(addToCart({ soap: cartEntry('soap', 2) }));
  await start([soap]);
  soap.price = 120;
  emitAppEvent(event);
  await whenNoRequestRuns();
  expect(lines()).toEqual([['soap', 240]]);
});

test('a cart that can not be refreshed stays, and is sent all the same', async () => {
  dispatch(addToCart({ soap: cartEntry('soap', 2) }));
  await start(undefined);
  expect(lines()).toEqual([['soap', 200]]);
  expect(read(myCartSlice.selectors.isCartLoading)).toBe(false);
  expect(sent()).toHaveLength(1);
});

test('a cart rule lowers prices while the cart meets it, and then nothing changes any more', async () => {
  const [criteria] = Object.entries(CRPCriterias).find(([, field]) => field === 'mother_product_id')!;
  const rule = {
    id: 'rule',
    promotion_id: '9',
    rule_id: '1',
    rule_type: 'criteria_reward_promo',
    status: 'ACTIVE',
    is_deleted: '0',
    rules_operator: 'AND',
    rule_operator: 'AND',
    criteria,
    motherProductId: 'soap',
    metric: 'order_quantity',
    target_value: 3,
    promo_type: 'DISCOUNT',
    rebate_type: 'PERCENTAGE',
    rebate_value: 10,
    reward_metric: criteria,
    applicable_ids: 'soap',
  } as VoucherRecord;
  dispatch(updateVouchersState({ crpVouchers: [rule] }));
  await start([]);
  const discountFor = async (quantity: number) => {
    dispatch(addToCart({ soap: cartEntry('soap', quantity, { mother_product_id: 'soap' }) }));
    await whenNoRequestRuns();
    return read(myCartSlice.selectors.objProductList).soap?.productInfo.discountFromCRP;
  };
  expect(await discountFor(2)).toBe(0);
  expect(await discountFor(3)).toBe(10);
  expect(await discountFor(1)).toBe(0);
  const changes = jest.fn();
  const unfollow = store.subscribe(changes);
  await whenNoRequestRuns();
  unfollow();
  expect(changes).not.toHaveBeenCalled();
});

test('an order is reported once, with its suppliers', async () => {
  await start([]);
  dispatch(addToCart({ soap: cartEntry('soap', 2) }));
  await whenNoRequestRuns();
  dispatch(setCheckoutMerchantIds(['1']));
  dispatch(myCartSlice.actions.clearCart(['soap']));
  dispatch(updateState({ currentScreen: 'OrderCompleteActivity' }));
  await whenNoRequestRuns();
  expect(sent().at(-1)).toMatchObject({
    action: 'PLACE_ORDER',
    checkoutMerchantIds: ['1'],
    upsertCartItem: [{ quantity: 2 }],
  });
  dispatch(addToCart({ rice: cartEntry('rice', 1) }));
  await whenNoRequestRuns();
  expect(sent().at(-1)).toMatchObject({
    action: 'UPDATE',
    checkoutMerchantIds: null,
    upsertCartItem: [{ quantity: 1 }],
  });
  expect(sent()).toHaveLength(3);
});

test.each([
  ['the owner is told', false, [[offerTexts.OFFER_HAS_ENDED]]],
  // If an order is being placed when the offer ends, the total of that order stays the same. So the owner gets no
  // notice.
  ['an order that is being placed with it stays as it is', true, []],
])('an offer ends with its countdown, and %s', async (_, isOut, told) => {
  await start([]);
  const endTime = Date.now() + 1000;
  const offer = {
    promotion_id: 'quick',
    merchant_id: '1',
    rule_type: RuleType.TOTAL_ORDER_CART_CHECKOUT,
    status: 'ACTIVE',
    is_deleted: '0',
    fmcg_meta: { with_timer: true },
    promoTimer: { duration: '', startTime: 0, endTime },
  };
  dispatch(addToCart({ soap: cartEntry('soap', 2) }));
  dispatch(updateVouchersState({ tocCheckoutVouchers: [offer as unknown as VoucherRecord] }));
  await whenNoRequestRuns();
  const offered = () => read(vouchersSlice.selectors.activeTOCCheckoutVoucher)?.promotion_id;
  expect(offered()).toBe('quick');
  const endPayment = isOut ? notePayment() : undefined;
  await new Promise((resolve) => setTimeout(resolve, endTime + 50 - Date.now()));
  endPayment?.();
  await waitFor(() => expect(offered()).toBeUndefined());
  expect(mockToast.mock.calls).toEqual(told);
});
