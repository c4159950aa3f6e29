import { storageKeys } from '@/contract/names/storageKeys';
import type { StartUpSteps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { runStartUpCalls } from './startUpCalls';

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.requestAnimationFrame = (run) => Number(setTimeout(run));
});
afterEach(() => jest.useRealTimers());

const start = async (flags: object, coupons: () => Promise<unknown> = async () => {}) => {
  const called: string[] = [];
  const steps = new Proxy({} as StartUpSteps, {
    get: (_, name: string) => () => {
      called.push(name);
      if (name === 'getBanners') throw new Error('Broken');
      return name === 'getListCoupons' ? coupons() : undefined;
    },
  });
  runStartUpCalls({ steps, flags: { ...flags }, refreshToken: () => called.push('refreshToken') });
  await jest.runAllTimersAsync();
  return called;
};

/** The request for the coupons fails after one second. By then, the next two calls have begun. */
const noCoupons = () => new Promise((_, reject) => setTimeout(reject, 1000, new Error('No coupons')));

test('each call starts in its order once the third call before it has ended, and the suggestions wait for the coupons', async () => {
  keyValueStore.set(storageKeys.IS_NEW_REFRESH_TOKEN, true);
  expect(await start({ is_ordering_enabled: true }, noCoupons)).toEqual([
    ...['settleOrder', 'getMerchants', 'getContentCards', 'getMissions', 'getCategories', 'getNewProducts'],
    ...['getCustomList', 'getListCoupons'],
    ...['getBanners', 'getClusterDetails', 'getSuggestionBlock', 'getStoreServiceStatuses', 'getStoreTier'],
    ...['getLumoAuthMe', 'getTrendingBrands', 'refreshToken', 'getTopUp', 'fetchMessages', 'getDripQuestions'],
    ...['firebaseAuthSignIn', 'getReleasedAppVersion', 'getActivityCategories', 'invokeEservInitAPIs'],
    ...['invokeFintechAPIs', 'getSukiList', 'startMerchantSelectionTTIs', 'checkForPayBoundActivity'],
  ]);
});

test('a store that may not order loads no catalog, and renewed tokens are not renewed again', async () => {
  keyValueStore.set(storageKeys.IS_NEW_REFRESH_TOKEN, false);
  const called = await start({});
  expect(called[1]).toBe('getListCoupons');
  expect(called).not.toContain('refreshToken');
});
