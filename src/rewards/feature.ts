import type { Feature } from '@/core/feature';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import { getStoreStatus } from './requests/getStoreStatus';
import { miraboPromosStack, signedInRoutes, storeReferralStack, valuroStack } from './routes';
import { activeSpinMissionSlice } from './state/activeSpinMissionSlice';
import { missionsSlice } from './state/missionsSlice';
import { referredCodeSlice } from './state/referredCodeSlice';
import { shipperTopUpVisibilitySlice } from './state/shipperTopUpVisibilitySlice';
import { PrizeWheel } from './wheel/components/PrizeWheel';

const loads = {
  getMissions: () => import('./requests/startMissions').then(({ startMissions }) => startMissions()),
};

export const rewards: Feature = {
  state: [
    { slice: missionsSlice },
    { slice: activeSpinMissionSlice },
    { slice: referredCodeSlice },
    { slice: shipperTopUpVisibilitySlice },
  ],
  screens: {
    MiraboInfo: () => import('./club/screens/MiraboInfo'),
    MiraboFAQ: () => import('./club/screens/MiraboFAQ'),
    MiraboHome: () => import('./club/screens/MiraboHome'),
    MiraboPromoSelection: () => import('./club/screens/MiraboPromoSelection'),
    MiraboRedemptionFailed: () => import('./club/screens/MiraboRedemptionFailed'),
    MiraboRedemptionSuccess: () => import('./club/screens/MiraboRedemptionSuccess'),
    MiraboEmptyPromos: () => import('./club/screens/MiraboEmptyPromos'),
    MiraboPackageSelection: () => import('./club/screens/MiraboPackageSelection'),
    MiraboConfirmRedemption: () => import('./club/screens/MiraboConfirmRedemption'),
    MiraboExternalRedemptionStatus: () => import('./club/screens/MiraboExternalRedemptionStatus'),
    MyRewards: () => import('./storeRewards/screens/MyRewards'),
    RedeemReward: () => import('./storeRewards/screens/RedeemReward'),
    MissionDetails: () => import('./missions/screens/MissionDetails'),
    MyLoyaltyStatus: () => import('./missions/screens/MyLoyaltyStatus'),
    ValuroChallenge: () => import('./challenge/screens/ValuroChallenge'),
    ValuroChallengeStart: () => import('./challenge/screens/ValuroChallengeStart'),
    ValuroHome: () => import('./challenge/screens/ValuroHome'),
    ValuroSearch: () => import('./challenge/screens/ValuroSearch'),
    ValuroWeeklyChallenge: () => import('./challenge/screens/ValuroWeeklyChallenge'),
    TellAFriendTermsScreen: () => import('./referral/screens/TellAFriendTermsScreen'),
    TellAFriendShareLinkScreen: () => import('./referral/screens/TellAFriendShareLinkScreen'),
  },
  // While one of these screens is open, the app loads the code of the screens that can follow. So it can show the
  // result of a promo even if the connection is lost.
  nextScreens: {
    MiraboHome: ['MiraboPromoSelection'],
    MiraboPromoSelection: ['MiraboRedemptionSuccess', 'MiraboRedemptionFailed'],
    MiraboConfirmRedemption: ['MiraboExternalRedemptionStatus'],
    ValuroHome: ['ValuroWeeklyChallenge', 'ValuroSearch'],
  },
  stacks: {
    MiraboPromosStack: { routes: miraboPromosStack },
    ValuroStack: { routes: valuroStack, handDown: (_route, opened) => opened },
    StoreReferralStack: { routes: storeReferralStack, isAnimated: true },
  },
  routes: signedInRoutes,
  frame: [async () => PrizeWheel],
  useStartUp: () => useLoadsAtStart(loads),
  openTab: { Manage: () => getStoreStatus() },
};
