import { featureFlagKeys } from '@/contract/featureFlagKeys';
import { listCouponParams } from '@/contract/promotions';
import { storageKeys } from '@/contract/storageKeys';
import type { StartUpSteps } from '@/core/feature';
import { isFeatureEnabled } from '@/core/featureFlags';
import { keyValueStore } from '@/core/keyValueStore';
import { recordError } from '@/platform/crashReports';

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
const others: readonly PlainStep[] = [
  'getTopUp',
  'fetchMessages',
  'getDripQuestions',
  'firebaseAuthSignIn',
  'getReleasedAppVersion',
  'setReloadActivities',
  'getActivityCategories',
  'invokeEservInitAPIs',
  'invokeFintechAPIs',
  'getSukiList',
  'startMerchantSelectionTTIs',
  'checkForPayBoundActivity',
];

interface Start {
  steps: Partial<StartUpSteps>;
  flags: Readonly<Record<string, unknown>>;
  refreshToken: () => void;
}

/** Starts the calls that load every feature's data, in their order and without waiting: one that fails stops no other. */
export const runStartUpCalls = ({ steps, flags, refreshToken }: Start) => {
  const run = async (step: (() => unknown) | undefined) => {
    try {
      await step?.();
    } catch (error) {
      recordError(error);
    }
  };
  const runAll = (names: readonly PlainStep[]) => {
    for (const name of names) run(steps[name]);
  };

  run(steps.settleOrder);
  const mayOrder = isFeatureEnabled(flags, featureFlagKeys.VUDARUR_ORDERING_FLOW);
  if (mayOrder) runAll(ordering);
  const flows = mayOrder
    ? [listCouponParams.fmcg, listCouponParams.outbound_payments]
    : [listCouponParams.outbound_payments];
  run(() => steps.getListCoupons?.(flows)).then(() => run(steps.getSuggestionBlock));
  runAll(account);
  if (keyValueStore.getBoolean(storageKeys.IS_NEW_REFRESH_TOKEN)) run(refreshToken);
  runAll(others);
};
