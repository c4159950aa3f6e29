import type { Feature } from '@/core/feature';
import { followStore, read } from '@/core/store';
import { getStoreStatus } from './requests/getStoreStatus';
import { miraboPromosStack, signedInRoutes, storeReferralStack, valuroStack } from './routes';
import { activeSpinMissionSlice } from './state/activeSpinMissionSlice';
import { missionsSlice } from './state/missionsSlice';
import { referredCodeSlice } from './state/referredCodeSlice';
import { shipperTopUpVisibilitySlice } from './state/shipperTopUpVisibilitySlice';

/** Most starts have no prize wheel, and load nothing for it. */
const firstWheel = () =>
  new Promise<void>((resolve) => {
    const isOpen = () => read(activeSpinMissionSlice.selectors.isVisible);
    if (isOpen()) return resolve();
    const stop = followStore(() => {
      if (!isOpen()) return;
      stop?.();
      resolve();
    });
  });

export const rewards: Feature = {
  state: [
    { slice: missionsSlice },
    { slice: activeSpinMissionSlice },
    { slice: referredCodeSlice },
    { slice: shipperTopUpVisibilitySlice },
  ],
  screens: {
    TellAFriendTermsScreen: () => import('./referral/screens/TellAFriendTermsScreen'),
    TellAFriendShareLinkScreen: () => import('./referral/screens/TellAFriendShareLinkScreen'),
  },
  stacks: {
    MiraboPromosStack: { routes: miraboPromosStack },
    ValuroStack: { routes: valuroStack, handDown: (_route, opened) => opened },
    StoreReferralStack: { routes: storeReferralStack, isAnimated: true },
  },
  routes: signedInRoutes,
  frame: [
    () =>
      firstWheel()
        .then(() => import('./wheel/components/SpinTheWheel'))
        .then(({ SpinTheWheel }) => SpinTheWheel),
  ],
  useStartUp: () => ({
    getMissions: () => import('./requests/startMissions').then(({ startMissions }) => startMissions()),
  }),
  openTab: { Manage: () => getStoreStatus() },
};
