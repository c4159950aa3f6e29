import { eventNames } from '@/analytics/eventNames';
import { updateState } from '@/analytics/state/screensHistorySlice';
import { store } from '@/app/store';
import { envConfig } from '@/core/settings/envConfig';
import { takeHandedOver } from '@/platform/vendors/analyticsServices';
import * as browsing from './browsing';
import * as carousels from './carousels';
import * as cart from './cart';
import * as customers from './customers';
import * as engagement from './engagement';
import * as eservices from './eservices';
import * as orders from './orders';
import * as popups from './popups';
import * as promotions from './promotions';
import * as signIn from './signIn';
import { korvelSuggestedItemAddToCartEvent } from './suggestedItems';
import * as wallet from './wallet';

(envConfig as { INVOKE_FACEBOOK: boolean }).INVOKE_FACEBOOK = true;
store.dispatch(updateState({ currentScreen: 'Home' }));

type Sent = [name: string, parameters: Record<string, unknown>];

/** `events` are the events that `work` sends. `facebook` are the additional events that only Facebook gets. */
const sentBy = (work: () => void) => {
  takeHandedOver();
  work();
  const calls = takeHandedOver();
  const to = (operation: string) => calls.filter((call) => call.operation === operation).map(({ values }) => values);
  const events = to('fullStory.event') as unknown as Sent[];
  const own = new Set(events.map(([name]) => name));
  const facebook = (to('facebook.logEvent') as unknown as Sent[]).filter(([name]) => !own.has(name));
  return { events, facebook };
};
const only = ({ events }: ReturnType<typeof sentBy>) => events[0]![1];

test('every event has one sender, which sends it once', () => {
  jest.useFakeTimers();
  const modules = [
    browsing,
    carousels,
    cart,
    customers,
    engagement,
    eservices,
    orders,
    popups,
    promotions,
    signIn,
    wallet,
  ];
  const { genericEvent, log_event, useItemCardEvents, ...ownNames } = Object.assign({}, ...modules) as Record<
    string,
    () => unknown
  >;
  const names = Object.values(ownNames).flatMap((sender) => {
    const { events } = sentBy(() => {
      const held = sender();
      if (held && typeof held === 'object') for (const trigger of Object.values(held)) trigger({});
      jest.runAllTimers();
    });
    return events.map(([name]) => name);
  });
  const sentElsewhere = [
    eventNames.OPEN_APP,
    eventNames.VIEW_SCREEN,
    eventNames.TIME_TO_INTERACTION,
    eventNames.SCROLL_SCREEN,
    eventNames.SCROLL_CAROUSEL,
    eventNames.FINISH_DISPUTE_TOKARA_TRANSACTION,
  ];
  expect([...names, ...sentElsewhere].sort()).toEqual(Object.values(eventNames).sort());
  jest.useRealTimers();
});

describe('advertisers', () => {
  const order = { 'Total Order Size': '250.50', merchant_id: '1' };

  test.each([
    ['an order', () => orders.place_order({ parameters: { ...order, order_placement_status: 'true' } }), '250.5'],
    ['a service', () => eservices.finish_eserv_transaction({ parameters: { amount: 20, product_id: 7 } }), '20'],
    [
      'a credit bill',
      () => eservices.finish_eserv_transaction({ parameters: { amount: 30, eserv_transaction_status: 'SUCCESSFUL' } }),
      '30',
    ],
  ])('count %s as a purchase', (_, send, value) => {
    expect(sentBy(send).facebook).toEqual([['fb_mobile_purchase', expect.objectContaining({ _valueToSum: value })]]);
  });

  const refused = { ...order, order_placement_status: 'false' };
  test.each([
    ['an order', () => orders.place_order({ parameters: refused })],
    ['an own-shop order', () => orders.fmcgPlaceOrder({ parameters: refused })],
    [
      'a service',
      () => eservices.finish_eserv_transaction({ parameters: { amount: 20, eserv_transaction_status: 'FAILED' } }),
    ],
  ])('get nothing about %s that failed', (_, send) => {
    const { events, facebook } = sentBy(send);
    expect([events.length, facebook]).toEqual([1, []]);
  });

  test('get the product that was added to the cart, and its price', () => {
    const parameters = {
      'product ID': 12,
      Quantity: '3',
      amount: '12.50',
      'Cart Size': '1,234.50',
      Promo: 'x',
      state: 'y',
    };
    const sent = sentBy(() => cart.add_to_cart({ parameters }));
    expect(only(sent)).toMatchObject({ 'Cart Size': 1234.5, Quantity: '3' });
    expect(only(sent)).not.toHaveProperty('Promo');
    expect(sent.facebook).toEqual([
      [
        'fb_mobile_add_to_cart',
        expect.objectContaining({
          content_type: 'product',
          fb_content: '[{"id":"12","quantity":3}]',
          fb_content_id: '["12"]',
          _valueToSum: '37.5',
        }),
      ],
    ]);
    expect(sent.facebook[0]![1]).not.toHaveProperty('state');
  });

  test('get a suggested product that was added to the cart', () => {
    const product = { id: 12, merchant_id: 5, price: 100, discountRate: 10 };
    const sent = sentBy(() => korvelSuggestedItemAddToCartEvent({ product, cartAmount: 1234.5, promotionRebate: 2 }));
    const record = {
      'product ID': '12',
      amount: '90',
      Quantity: '1',
      Rebate: '2',
      'Cart Size': 1234.5,
      merchant_id: 5,
    };
    expect(only(sent)).toMatchObject(record);
    expect(sent.facebook[0]![1]).toMatchObject({ _valueToSum: '90' });
  });

  test('get only the known data of a load product', () => {
    const { facebook } = sentBy(() => eservices.select_all_telco_sku({ parameters: { amount: 50, id: '' } }));
    expect(facebook.map(([name]) => name)).toEqual(['fb_mobile_content_view', 'fb_mobile_add_to_cart']);
    expect(facebook[0]![1]).toMatchObject({ _valueToSum: '50' });
    expect(facebook[0]![1]).not.toHaveProperty('content_type');
  });
});

describe('cart events', () => {
  const lists = { category_ids: [1, 2], subcategory_ids: [], brand_ids: [], product_ids: ['a', 'b'] };

  test('contain a summary of the cart', () => {
    const { runEventViewMerchantCart } = cart.useViewMerchantCart();
    const sent = sentBy(() => runEventViewMerchantCart({ merchantId: '5', rebate: 2.5, promoRebate: '0.5', ...lists }));
    expect(only(sent)).toMatchObject({
      merchant_id: '5',
      'Tokara Earned': '2.5',
      'Amount Due': '0',
      'Promo Items Exists': 'true',
      category_ids: '1|2',
      category_count: '2',
      subcategories_count: '0',
      product_ids: 'a|b',
      products_count: '2',
      current_screen_name: 'Home',
    });
  });

  test('contain the vouchers and dates of a checkout only if the caller asks for them', () => {
    const { runEventCheckoutCart } = cart.useCheckoutCart();
    const checkout = { ...lists, vouchersApplied: '7', available_delivery_dates: ['Mon', 'Tue'] };
    const brief = only(sentBy(() => runEventCheckoutCart(checkout)));
    const full = only(sentBy(() => runEventCheckoutCart(checkout, true)));
    expect(brief).toMatchObject({ brand_count: '', products_count: 0, cart_merchants_count: '0' });
    expect(brief).not.toHaveProperty('vouchersApplied');
    expect(full).toMatchObject({
      vouchersApplied: '7',
      vouchersNotApplied: '',
      available_delivery_dates: 'Mon|Tue',
      unavailable_delivery_dates: '',
    });
  });
});

test.each([
  ['its items', { data: [{ isMission: true, id: 12 }, { promotion_id: 40 }], ids: ['9'] }, '.m12,.p40'],
  ['given ids', { data: [], ids: [1, 2, 3] }, '1,2,3'],
  ['nothing', {}, undefined],
])('a carousel lists %s', (_, view, list) => {
  const { runEventViewCarousel } = carousels.view_carousel();
  expect(only(sentBy(() => runEventViewCarousel(view))).carousel_item_list).toBe(list);
});

test('vouchers and missions are listed by their status', () => {
  const { runViewVoucherListEvent } = promotions.view_voucher_list();
  const vouchers = [
    { promotion_id: 1, rule_type: 'total_order_cart', voucherAppliedStatus: 2 },
    { promotion_id: 2, rule_type: 'product', motherProductId: 5, voucherAppliedStatus: 1 },
    { promotion_id: 3, rule_type: 'product', voucherAppliedStatus: 2 },
    { promotion_id: 4, rule_type: 'total_order_cart', voucherAppliedStatus: 2, flow: ['eserv'] },
    { id: 5, isMission: true, status: 'COMPLETED' },
    { id: 6, isMission: true },
  ];
  expect(only(sentBy(() => runViewVoucherListEvent({ vouchers })))).toMatchObject({
    vouchersApplied: '1,2',
    vouchersNotApplied: '2,4',
    missionsCompleted: '5',
    missionsNotCompleted: '6',
  });
});

test.each([
  ['the maker’s own shop', '1', '', 0],
  ['another shop', '2', 'Shelf', 'Mura Trading_Shelf'],
  ['a shop without a name', '3', 'Shelf', 'Shelf'],
  ['an unknown shop', '4', 'Shelf', 'Shelf'],
])('a category list of %s names its screen', (_, merchant_id, screenName, expected) => {
  const { runEventViewCategoryList } = browsing.view_category_list();
  const merchants = [
    { id: '1', code: envConfig.ZT_DEFAULT_MERCHANT_CODE, name: 'Own' },
    { id: '2', code: 'MURA', name: 'Mura Trading' },
    { id: '3', code: 'NEW' },
  ];
  const sent = sentBy(() => runEventViewCategoryList({ merchant_id, merchants, screenName }));
  expect(only(sent).current_screen_name).toBe(expected);
});

test('the extra fields of a press are sent one by one, and a banner reports the screen in front', () => {
  const { runEventClickCarouselItem } = carousels.useClickCarouselItem();
  const click = only(sentBy(() => runEventClickCarouselItem({ otherParameters: { use_case: 'load' }, position: 2 })));
  expect(click).toMatchObject({ use_case: 'load', position: 2, merchant_id: '' });
  expect(click).not.toHaveProperty('otherParameters');

  const { runViewPromoBanner } = promotions.useViewPromoBanner();
  const banner = only(sentBy(() => runViewPromoBanner({ parameters: { current_screen_name: 'Other', Price: 3 } })));
  expect(banner).toMatchObject({ current_screen_name: 'Home', Price: 3 });
});
