import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StartUpSteps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { afterPaint, endOf, untilFingersRest, untilNobodyWaits } from '@/platform/device/idle';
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
/** Nothing on the first screen shows what they load: they leave a weak line to its parts. */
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

/** More would keep a press waiting that comes meanwhile: what has been asked for can't be held back. */
const atOnce = 3;

interface Start {
  steps: Partial<StartUpSteps>;
  flags: Readonly<Record<string, unknown>>;
  refreshToken: () => void;
}

/**
 * Starts the calls that load every feature's data, in their order and without waiting for answers: one that fails stops
 * no other. Each gets a turn of its own, for the owner may tap meanwhile. Gives what calls off those still to come.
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
      coupons.then(untilNobodyWaits).then(stepOf('getSuggestionBlock'));
      return coupons;
    },
    ...account.map(stepOf),
    ...(keyValueStore.getBoolean(storageKeys.IS_NEW_REFRESH_TOKEN) ? [() => run(refreshToken)] : []),
    ...others.map(stepOf),
  ];

  let isCalledOff = false;
  const underWay: Promise<unknown>[] = [];
  // How a payment has ended comes first of all, and waits for nothing.
  const runNext = () => {
    if (isCalledOff) return;
    underWay.push(endOf(Promise.resolve(calls.shift()?.())));
    const untilItsTurn = calls.length > others.length ? untilFingersRest : untilNobodyWaits;
    if (calls.length) setTimeout(() => Promise.resolve(underWay.at(-atOnce)).then(untilItsTurn).then(runNext));
  };
  // Their answers would keep the first screen waiting.
  afterPaint(runNext);
  return () => {
    isCalledOff = true;
  };
};
