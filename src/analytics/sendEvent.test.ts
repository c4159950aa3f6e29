import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { analyticsServices, takeHandedOver } from '@/platform/vendors/analyticsServices';
import { eventNames } from './eventNames';
import { leanplumTrackEvent } from './sendEvent';

const settings = envConfig as { MOENGAGE_APP_ID: string; INVOKE_FACEBOOK: boolean };
const now = Date.UTC(2026, 4, 10, 15);
const day = 24 * 60 * 60 * 1000;

/** The data that each service gets for one event. */
const sent = (eventName: string | undefined, parameters?: object) => {
  takeHandedOver();
  leanplumTrackEvent({ eventName, parameters });
  return Object.fromEntries(takeHandedOver().map(({ operation, values }) => [operation, values])) as Record<
    string,
    [string, Record<string, unknown>]
  >;
};

beforeEach(() => {
  jest.useFakeTimers({ now });
  settings.MOENGAGE_APP_ID = 'app';
  settings.INVOKE_FACEBOOK = true;
  keyValueStore.clearAll();
  keyValueStore.multiSet([
    [storageKeys.DEVICE_ID, 'd1'],
    [storageKeys.USER_NAME, 'aling.nena'],
    [storageKeys.FMCG_ACCOUNT_ID, '77'],
    [storageKeys.FMCG_STORE_ID, '88'],
  ]);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('each service gets an event in its own form', () => {
  const given = sent(eventNames.ADD_TO_CART, { 'Cart Size': 12.5, ids: [1, 2], device_id: 'mine', User_Id: 'mine' });
  const device = { device_id: 'd1', zt_user_name: 'aling.nena', device_type: 'Maker Model 1' };
  const time = { Timestamp: String(now / 1000), device_os: 'android' };

  expect(given['fullStory.event']![1]).toEqual({ 'Cart Size': 12.5, ids: [1, 2], User_Id: 'mine', ...device });
  expect(given['moEngage.trackEvent']![1]).toEqual({
    'Cart Size': '12.5',
    ids: '1,2',
    User_Id: 'mine',
    'User Id': '77',
    'Store Id': '88',
    is_updates: '',
    ...device,
    ...time,
  });
  const plain = { Cart_Size: 12.5, ids: [1, 2], User_Id: '77', Store_Id: '88', ...device, ...time };
  expect(given['firebase.logEvent']![1]).toEqual(plain);
  expect(given['smartech.trackEvent']![1]).toEqual(plain);
  expect(given['facebook.logEvent']![1]).toMatchObject({ Cart_Size: '12.5', ids: '1,2', fb_currency: 'PHP' });
});

test.each([
  ['a screen that campaigns follow', eventNames.VIEW_SCREEN, { current_screen_name: 'PaymentActivity' }, true],
  ['any other screen', eventNames.VIEW_SCREEN, { current_screen_name: 'LoginActivity' }, false],
  ['an event outside the list', eventNames.CHECKOUT_CART, {}, false],
])('whether the marketing service gets %s', (_, eventName, parameters, takesIt) => {
  expect('moEngage.trackEvent' in sent(eventName, parameters)).toBe(takesIt);
  settings.MOENGAGE_APP_ID = '';
  expect('moEngage.trackEvent' in sent(eventName, parameters)).toBe(false);
});

test('Facebook gets nothing if it is switched off', () => {
  settings.INVOKE_FACEBOOK = false;
  expect('facebook.logEvent' in sent(eventNames.ADD_TO_CART)).toBe(false);
});

test('an order counts for a link for three days', () => {
  const today = Date.UTC(2026, 4, 10);
  const earns = (clicked: number | string, eventName: string = eventNames.PLACE_ORDER, parameters?: object) => {
    keyValueStore.set(storageKeys.BRANCH_LINK_LAST_CLICKED, clicked);
    return 'branch.logEvent' in sent(eventName, parameters);
  };
  expect(earns('')).toBe(false);
  expect(earns(today - 2 * day)).toBe(true);
  expect(earns(new Date(today - 3 * day + 1).toISOString())).toBe(true);
  expect(earns(today - 3 * day)).toBe(false);
  expect(earns(today, eventNames.ADD_TO_CART)).toBe(false);
  expect(earns(today, eventNames.PLACE_ORDER, { order_placement_status: 'false' })).toBe(false);
});

test('the data of a link is sent with its orders, but never replaces the data of the app', () => {
  keyValueStore.set(
    storageKeys.DEEPLINK_DATA,
    JSON.stringify({ campaign: 'may', 'User Id': 'other', Store_Id: 'other', Timestamp: '0', device_id: 'other' }),
  );
  expect(sent(eventNames.PLACE_ORDER)['firebase.logEvent']![1]).toMatchObject({
    campaign: 'may',
    User_Id: '77',
    Store_Id: '88',
    Timestamp: String(now / 1000),
    device_id: 'd1',
  });
  expect(sent(eventNames.VIEW_SCREEN)['firebase.logEvent']![1]).not.toHaveProperty('campaign');
  keyValueStore.set(storageKeys.DEEPLINK_DATA, 'broken');
  expect('firebase.logEvent' in sent(eventNames.PLACE_ORDER)).toBe(true);
});

test('a failing service is reported and does not stop the others', () => {
  jest.spyOn(analyticsServices.firebase, 'logEvent').mockImplementation(() => {
    throw new Error('no connection');
  });
  const given = sent(eventNames.PLACE_ORDER);
  expect(given).toMatchObject({ 'fullStory.event': {}, 'facebook.logEvent': {}, 'smartech.trackEvent': {} });
  expect(given['crashes.recordError']![0]).toMatchObject({ message: 'no connection' });
});

test('secrets stay on the device, even if a screen sends them', () => {
  const secrets = {
    mpin: '1',
    newMPIN: '1',
    OTPCode: '1',
    'Card Number': '1',
    validIdNumber: '1',
    securityAnswers: ['1'],
    accessToken: '1',
  };
  const facts = { credit_card: 1, 'Answer ID': 1, order_id: 1, promo_code: 1, card_name: 1, shipping: 1 };
  const given = sent(undefined, { ...secrets, ...facts, customers: [{ password: '1', name: 'Ana' }] });
  const expected = { ...facts, customers: [{ name: 'Ana' }] };
  expect(given['fullStory.event']).toEqual(['not_available', expect.objectContaining(expected)]);
  expect(Object.keys(given['fullStory.event']![1])).toHaveLength(Object.keys(expected).length + 3);
  expect(JSON.stringify(given)).not.toMatch(/mpin|otp|password|number|securityAnswer|token/i);
});
