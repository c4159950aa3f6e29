import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StartUpSteps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { afterPaint, resultOrTimeout, untilIdle, untilNoTyping } from '@/platform/device/idle';
import { recordError } from '@/platform/vendors/crashReports';

type PlainStep = Exclude<keyof StartUpSteps, 'getListCoupons'>;

const ordering: readonly PlainStep[] = [
  'getMerchants',
  'getContentCards',
  'getMissions',
  'getCategories',
  'getNewProducts',
  'getCustomList',
];
const account: readonly PlainStep[] = [
  'getBanners',
  'getClusterDetails',
  'getStoreServiceStatuses',
  'getStoreTier',
  'getLumoAuthMe',
  'getTrendingBrands',
];
/** The first screen doesn't need these calls, so they come last. */
const others: readonly PlainStep[] = [
  'getTopUp',
  'fetchMessages',
  'getDripQuestions',
  'firebaseAuthSignIn',
  'getReleasedAppVersion',
  'getActivityCategories',
  'invokeEservInitAPIs',
  'invokeFintechAPIs',
  'getSukiList',
  'startMerchantSelectionTTIs',
  'checkForPayBoundActivity',
];

/** How many calls run at once. With more calls, the app would react to a tap more slowly. */
const atOnce = 3;

interface Start {
  steps: Partial<StartUpSteps>;
  flags: Readonly<Record<string, unknown>>;
  refreshToken: () => void;
}

/**
 * Starts the calls that load every feature's data, in their order. If one fails, the others go on. Between two calls,
 * the app has time to react to a tap. Returns a function that cancels the calls that haven't started yet.
 */
export const runStartUpCalls = ({ steps, flags, refreshToken }: Start) => {
  const run = async (step: (() => unknown) | undefined) => {
    try {
      await step?.();
    } catch (error) {
      recordError(error);
    }
  };
  const mayOrder = isFeatureEnabled(flags, featureFlagKeys.VUDARUR_ORDERING_FLOW);
  const stepOf = (name: PlainStep) => () => run(steps[name]);
  const calls = [
    stepOf('settleOrder'),
    ...(mayOrder ? ordering.map(stepOf) : []),
    () => {
      const coupons = run(steps.getListCoupons);
      coupons.then(untilIdle).then(stepOf('getSuggestionBlock'));
      return coupons;
    },
    ...account.map(stepOf),
    ...(keyValueStore.getBoolean(storageKeys.IS_NEW_REFRESH_TOKEN) ? [() => run(refreshToken)] : []),
    ...others.map(stepOf),
  ];

  let isCalledOff = false;
  const underWay: Promise<unknown>[] = [];
  // Starts the next call, and plans the one after it. Each planned call waits until the app is less busy.
  const runNext = () => {
    if (isCalledOff) return;
    underWay.push(resultOrTimeout(Promise.resolve(calls.shift()?.())));
    const untilItsTurn = calls.length > others.length ? untilNoTyping : untilIdle;
    if (calls.length) setTimeout(() => Promise.resolve(underWay.at(-atOnce)).then(untilItsTurn).then(runNext));
  };
  // Start after the first screen is drawn, because answers that come earlier would delay the drawing.
  afterPaint(runNext);
  return () => {
    isCalledOff = true;
  };
};
