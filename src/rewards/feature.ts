import type { Feature } from '@/core/feature';
import { getStoreStatus } from './requests/getStoreStatus';
import { miraboPromosStack, signedInRoutes, storeReferralStack, valuroStack } from './routes';
import { activeSpinMissionSlice } from './state/activeSpinMissionSlice';
import { missionsSlice } from './state/missionsSlice';
import { referredCodeSlice } from './state/referredCodeSlice';
import { shipperTopUpVisibilitySlice } from './state/shipperTopUpVisibilitySlice';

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
  useStartUp: () => ({
    getMissions: () => import('./requests/missions').then(({ loadMissions }) => loadMissions()),
  }),
  openTab: { Manage: () => getStoreStatus() },
};
