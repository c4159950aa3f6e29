import { isAsRequested, toPlacedOrder } from '@/checkout/rules/order/findOrder';
import { purchasePayload } from '@/checkout/rules/order/purchasePayload';
import { PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { getPaymentOptions, paymentForAmount } from '@/checkout/rules/payment/paymentOptions';
import { computePaymentProfile } from '@/checkout/rules/payment/processingFees';
import { getSerializablePayment } from '@/checkout/rules/payment/selectedPayment';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { PAYMENT_METHODS, PAYMENT_OPTIONS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { ServerProduct } from '@/contract/records/product';
import { keyValueStore } from '@/core/keyValueStore';
import { tokaraRoundedDown } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { processAddToCartData } from '@/goods/rules/cart/lines/processAddToCartData';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { getPlaceOrderPayload } from '@/goods/rules/cart/payloads/orderPayloads';
import { getTotalCartPromoDetails } from '@/goods/rules/cart/payloads/payloadTotals';
import { groupCRPVouchers } from '@/goods/rules/deals/evaluation/cartRules';
import { isVoucherApplied } from '@/goods/rules/deals/kinds';
import { processVouchers, vouchersOf } from '@/goods/rules/deals/processing/processVouchers';
import { getPromosMergedToProducts } from '@/goods/rules/products/getPromosMergedToProducts';
import { preProcessProducts } from '@/goods/rules/products/preProcessProducts';
import { activityAmounts } from '@/orders/rules/activities/activityCard';
import { parcelFigures } from '@/orders/rules/parcelFigures';
import { parcelsTotalAndStatus } from '@/orders/rules/parcelsTotalAndStatus';
import type { Call } from './service';
import orders from './services/orders/orders';
import { merchants } from './world/catalog/merchants';
import { promotionsOn } from './world/catalog/prices';
import { productsOf } from './world/catalog/products';
import { promotionsOf } from './world/catalog/promotions';
import { toCentavo } from './world/money';
import { activitiesOf } from './world/orders/activities';
import type { Order } from './world/orders/newOrder';
import { ordersOf } from './world/orders/orders';
import { parcelPayment } from './world/orders/parcelPayment';
import { changeParcel } from './world/orders/parcels';
import { paymentProfilesOf } from './world/payments/paymentProfiles';
import { paymentSources } from './world/payments/paymentSources';
import type { Store } from './world/store';
import { day, localDate } from './world/time';
import { World } from './world/world';

const now = new Date('2027-01-05T10:00:00+08:00').getTime();
beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const goalFlags: readonly string[] = [
  featureFlagKeys.IS_OWS_ENABLED,
  featureFlagKeys.IS_SINGLE_MISSION_DELIVERY_ENABLED,
];

/**
 * Makes the app's records of an order that isn't placed yet. `goods` has the number of pieces for each id. `coins` is
 * the part that the owner pays with coins.
 */
const checkOut = (world: World, store: Store, goods: Record<string, number>, choice: string, coins = 0) => {
  const {
    skus = [],
    skuTOCs = [],
    crps = [],
    paymentOptions = [],
  } = processVouchers(vouchersOf(promotionsOn(world, store)));
  const wanted = preProcessProducts(productsOf(world).filter(({ id }) => goods[id]) as unknown as ServerProduct[]).map(
    (product) => ({ ...product, quantity: goods[product.id] }),
  );

  const cartWith = (crpPromosRewards: typeof crps) =>
    Object.values(
      processAddToCartData({
        products: getPromosMergedToProducts(wanted, skus, { crpPromosRewards, hasCartRules: (id) => id === '1' }),
      }),
    );
  const met = groupCRPVouchers(crps, { productList: cartWith([]) }).filter(isVoucherApplied);
  const { id = '', fulfillment_type, ...terms } = merchants.find((one) => one.id === wanted[0]?.merchant_id) ?? {};
  const profileProviders = paymentProfilesOf(world, store, id, 'fmcg').map((profile) => ({
    ...profile,
    providerSource: paymentSources.find((source) => source.id === profile.provider_source_id),
  }));
  const wallet = getPaymentOptions({
    totalAmount: coins,
    profileProviders,
    paymentOptionsVouchers: paymentOptions,
    tokara: { points: store.coins, isEnabled: true },
    availablePaymentOptionTypes: [PaymentOptionTypes.TOKARA],
  }).find(({ type }) => type === PaymentOptionTypes.TOKARA);
  const payment = coins && wallet ? paymentForAmount(getSerializablePayment(wallet), coins) : {};
  const payload = purchasePayload({
    purchase: {
      selectedPayment: payment,
      amountInfo: { modeValue: coins },
      selectedTOCId: choice,
      deliveryDatesData: [{ date: localDate(world.now() + 3 * day), selected: true }],
    },
    merchant: { ...terms, id, fulfillmentType: fulfillment_type },
    productList: cartWith(met),
    vouchers: {
      skuAndTocVouchers: skuTOCs,
      crpVouchers: crps,
      tocCheckoutVouchers: [],
      activeTOCCheckoutVoucher: null,
      bonusProducts: preProcessProducts(productsOf(world) as unknown as ServerProduct[]),
    },
  });
  return { payload, payment };
};

const openWorld = () => {
  const world = new World('sums');
  return { world, store: world.stores.find(({ username }) => username === 'rosa.sarisari') as Store };
};

/**
 * Places an order. Returns the sums that the app shows, and the sums of the service. `ended` is a promotion that ends
 * before the service gets the order.
 */
const placed = (
  goods: Record<string, number>,
  choice: string,
  coins = 0,
  ended = '',
  flags: readonly string[] = [],
) => {
  const { world, store } = openWorld();
  world.flags = Object.fromEntries(flags.map((name) => [name, true]));
  for (const name of goalFlags) keyValueStore.set(name, flags.includes(name));
  const { payload, payment } = checkOut(world, store, goods, choice, coins);
  const { totalRebate, totalCRPRebate } = getTotalCartPromoDetails([payload]);

  const figures = orderFigures(payload, { payment });
  const profileId = payment.merchantPaymentProfileID;
  const order = getPlaceOrderPayload([payload], '', profileId, 0, 'reference', figures.total);
  Object.assign(promotionsOf(world).find(({ id }) => id === ended) ?? {}, { display_end_time: '2020-01-01 00:00:00' });
  const answer = orders.graphql.order_create(order as never, { world, store } as Call) as unknown as Order;
  // Otherwise, the app would take the answer for an earlier order.
  expect(isAsRequested(toPlacedOrder(answer), { payloads: [payload], shown: { figures } })).toBe(true);
  const [parcel] = answer.parcels;
  const { payment: paid, total = 0, delivery_charges = 0, meta } = parcel!;
  const savings = Number(JSON.parse(String(meta)).total_order_cart_promo_discount);
  return {
    coins: {
      app: [figures.taken, figures.total],
      service: [
        paid.amount,
        toCentavo(Number(total) - savings - Number(paid.discount?.amount ?? 0) + Number(delivery_charges)),
      ],
      history: activityAmounts(activitiesOf(world, store)[0]!),
    },
    app: [orderFigures(payload).due, tokaraRoundedDown(sum([totalRebate, totalCRPRebate]))],
    service: [Number(parcel?.payment.amount), JSON.parse(String(parcel?.meta)).rebate],
  };
};

// The number of pieces of each product in an order
const noodles = { 1100000: 200, 1100010: 50 }; // 200 × 9.80 + 50 × 13.25 = 2,622.50, 6% off: 2,465.15; 2% in coins
const sardines = { 1104010: 60 }; // 60 × 52.00 = 3,120.00; 1% in coins; 30 off from 1,500 of canned goods

test.each<[string, Record<string, number>, choice: string, due: number, coins: number]>([
  ['a discount and coins of its products', { 1100000: 100 }, '', 921.2, 18.42],
  ['pesos off its products', { 1114010: 20 }, '', 630, 0],
  ['the deal that it has earned', noodles, '', 2365.15, 49.3],
  ['no deal, as its owner wants it', noodles, '-1', 2465.15, 49.3],
  ['another deal than one that it has not earned', noodles, '505', 2365.15, 49.3],
  ['a deal that pays coins, and a rule for orders', sardines, '505', 3090, 81.2],
  ['a deal and a rule that both take off', sardines, '514', 2990, 31.2],
  // 60 × 9.90 + 8 × 42.00 + 97% of 10 × 56.00. The first product brings 2.50 in coins. The second product costs
  // 336.00 and brings 1% of this in coins.
  ['a rule that asks for two brands', { 1102010: 60, 1107000: 8, 1108010: 10 }, '', 1473.2, 5.86],
  // 130 × 8.50 = 1,105.00. The product's deal gives 3% in coins, but only for 500.00 of this sum. The rule adds 2% of
  // the whole sum.
  ['a rule that pays coins', { 1109000: 130 }, '', 1105, 37.1],
  // 20 × 62.00, 5% off
  ['a deal of its own supplier', { 4133010: 20 }, '', 1178, 0],
])('an order has the same sums by hand, in the app and at the service: %s', (_, goods, choice, due, coins) => {
  const { app, service } = placed(goods, choice);
  expect(app).toEqual([due, coins]);
  expect(service).toEqual([due, coins]);
});

const withCans = (count: number) => ({ 1100000: 200, 1104000: count }); // 200 × 9.80, 6% off, and `count` × 21.50
const underRule = { 1102010: 60, 1107000: 8, 1108010: 19, 1109000: 1 }; // 2,002.50, of which a cart rule takes 31.92

test.each<[string, Record<string, number>, flags: readonly string[], coins: number]>([
  ['₱2,981.90', withCans(53), goalFlags.slice(0, 1), 0],
  ['₱3,003.40', withCans(54), goalFlags.slice(0, 1), 50],
  ['₱3,003.40', withCans(54), goalFlags, 100],
  ['₱1,970.58 after a cart rule', underRule, goalFlags, 0],
])('with goods for %s, the goals of %j bring ₱%d in the app as at the service', (_, goods, flags, coins) => {
  const [without, goals] = [placed(goods, ''), placed(goods, '', 0, '', flags)];
  for (const side of ['app', 'service'] as const) expect(goals[side][1] - without[side][1]).toBeCloseTo(coins, 6);
});

test('a card is charged the fee that its owner has seen, without parts of a centavo', () => {
  const world = new World('sums');
  const profile = paymentProfilesOf(world, world.stores[0]!, '1', 'fmcg').find(({ fee }) => fee.value === 2.5);
  // The fee is 2.5% of 2,853.14. This is 71.3285, and it is rounded down.
  const { payment } = parcelPayment(2853.14, { method: PAYMENT_METHODS.CARD, profile });
  const told = computePaymentProfile({ merchantPaymentProfile: profile, totalAmount: 2853.14 });
  expect([told.profileProcessingFee, payment.fee?.amount]).toEqual([71.32, 71.32]);
});

test('an order is refused if its promotion has ended since the owner saw the total', () => {
  expect(() => placed(sardines, '-1', 0, '518')).toThrow(/₱3,120\.00/);
});

// The goods cost ₱1,105 and the delivery ₱49. A payment of at least 1,000 coins takes ₱50 off.
test.each([
  ['all', 1105, 1055, 1104],
  ['just enough for the promotion', 1000, 1000, 1104],
  ['too few for it', 999.99, 999.99, 1154],
])('an order that is paid with coins takes the sum that it shows: %s', (_, coins, taken, total) => {
  const { app, service, history } = placed({ 1109000: 130 }, '', coins).coins;
  expect(app).toEqual([taken, total]);
  expect(service).toEqual([taken, total]);
  expect(history).toEqual({ total, due: toCentavo(total - taken) });
});

// A deal takes ₱100 off the first order, and 5% off the second one.
const twoSuppliers: Record<string, number>[] = [
  { 1100000: 143, 1101000: 77, 1114000: 7 },
  { 4133010: 17, 4133000: 13, 4138000: 7 },
];

test('each delivery of an order costs what the cart has shown, and the goods that run out are not charged', () => {
  const { world, store } = openWorld();
  const [first, second] = twoSuppliers.map((goods) => checkOut(world, store, goods, '').payload);
  const payloads: MerchantOrderPayload[] = [
    { ...first!, payment_option_id: PAYMENT_OPTIONS.TOKARA, points_to_use: 1000 },
    { ...second!, payment_option_id: PAYMENT_OPTIONS.LEDRA, credits_to_use: 500, credit_service_option_id: '1' },
  ];
  const shown = payloads.map((payload) => orderFigures(payload));
  const request = getPlaceOrderPayload(payloads, '', undefined, 0, 'both', sum(shown.map(({ total }) => total)));
  orders.graphql.order_create(request as never, { world, store } as Call);
  const [order] = ordersOf(world, store);
  const told = () => order!.parcels.map((parcel) => parcelFigures(parcel, order!));
  const sums = (figures: readonly { total: number; atTheDoor: number }[]) =>
    figures.map(({ total, atTheDoor }) => [total, atTheDoor]);
  expect(sums(shown)).toEqual([
    [2193.82, 1193.82],
    [1253.52, 753.52],
  ]);
  expect(sums(told())).toEqual(sums(shown));
  // Some services send only the savings of the whole order, and what the app itself has written into the order.
  const { savings } = JSON.parse(request.meta);
  const sent = {
    ...order!,
    meta: JSON.stringify({ ...JSON.parse(String(order!.meta)), savings }),
    parcels: order!.parcels.map((parcel) => ({ ...parcel, meta: '{}' })),
  };
  expect(sums(sent.parcels.map((parcel) => parcelFigures(parcel, sent)))).toEqual(sums(shown));
  changeParcel(world, order!.parcels[0]!.id, { soldOut: '1101000' }); // 77 × 11.50 = 885.50
  changeParcel(world, order!.parcels[1]!.id, { soldOut: '4133010' }); // 17 × 62.00 = 1,054.00
  expect(sums(told())).toEqual([
    [1308.32, 308.32],
    [199.52, 0],
  ]);
  // Some services send only the savings of the whole order.
  for (const parcel of order!.parcels) parcel.meta = '{}';
  expect(parcelsTotalAndStatus(order!)).toMatchObject({ total: 1507.84, atTheDoor: 308.32 });
});
