import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { analyticsServices, takeHandedOver } from '@/platform/vendors/analyticsServices';
import { forgetIdentity, setUserAttributes } from './userIdentity';

const settings = envConfig as { MOENGAGE_APP_ID: string };

const given = (attributes?: object) => {
  takeHandedOver();
  setUserAttributes({ attributes });
  return takeHandedOver().map(({ operation, values }) => [operation, ...values]);
};
const handOver = (id: string) => [
  ['moEngage.setUniqueId', id],
  ['firebase.setUserId', id],
  ['smartech.login', id],
];
const identities = (calls: unknown[][]) => calls.filter(([operation]) => /UniqueId|UserId|login/.test(`${operation}`));
const signIn = (id: string) => keyValueStore.set(storageKeys.FMCG_ACCOUNT_ID, id);

beforeEach(() => {
  settings.MOENGAGE_APP_ID = 'app';
  keyValueStore.clearAll();
  signIn('77');
});
afterEach(() => jest.restoreAllMocks());

test('every service gets the attributes in its own form, except those without a value', () => {
  expect(given({ name: 'Nena', suppliers: [1, 2], 'a name of thirty letters long': true, cart: null })).toEqual([
    ['moEngage.setUserAttribute', 'app_name', envConfig.MOENGAGE_APP_NAME],
    ...handOver('77'),
    ['moEngage.setUserName', 'Nena'],
    ['moEngage.setUserAttribute', 'name', 'Nena'],
    ['moEngage.setUserAttribute', 'suppliers', [1, 2]],
    ['moEngage.setUserAttribute', 'a name of thirty letters long', true],
    ['fullStory.identify', '77', 'Nena'],
    ['fullStory.setUserVars', { name: 'Nena', suppliers: [1, 2], 'a name of thirty letters long': true }],
    ['firebase.setUserProperty', 'name', 'Nena'],
    ['firebase.setUserProperty', 'suppliers', '1,2'],
    ['firebase.setUserProperty', 'a_name_of_thirty_letter', 'true'],
    ['smartech.updateProfile', { name: 'Nena', suppliers: [1, 2], 'a name of thirty letters long': true }],
  ]);
});

test('the services are told once who signed in, and again after a sign-out', () => {
  expect(identities(given({ cart: 1 }))).toEqual(handOver('77'));
  expect(identities(given({ cart: 2 }))).toEqual([]);
  forgetIdentity();
  signIn('99');
  expect(identities(given({ cart: 3 }))).toEqual(handOver('99'));
});

test('sends nothing about a signed-out owner, or to a service without an app id', () => {
  expect(given({ cart: null })).toHaveLength(1);
  signIn('');
  expect(given({ cart: 1 })).toHaveLength(1);
  settings.MOENGAGE_APP_ID = '';
  signIn('77');
  expect(given({ cart: 1 }).filter(([operation]) => `${operation}`.startsWith('moEngage'))).toEqual([]);
});

test('a failing service does not stop the others, and is told again later', () => {
  const login = jest.spyOn(analyticsServices.firebase, 'setUserId').mockImplementationOnce(() => {
    throw new Error('no connection');
  });
  expect(given({ cart: 1 })).toContainEqual(['smartech.updateProfile', { cart: 1 }]);
  given({ cart: 2 });
  given({ cart: 3 });
  expect(login).toHaveBeenCalledTimes(2);
});
