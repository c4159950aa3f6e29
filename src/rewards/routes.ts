import type {
  ClubCoupon,
  CouponRedemption,
  CouponSet,
  PromoVoucher,
  RedemptionLimit,
  StoreReward,
} from '@/contract/records/club';
import type { LoyaltyStatus } from '@/contract/records/loyalty';
import type { StoreSku } from '@/contract/records/priceChallenge';
import type { NoParams, StartTime } from '@/core/routes';
import type { Mission } from './rules/missions';

export const miraboPromosStack = {
  MiraboHome: 'MiraboHome',
  MiraboInfo: 'MiraboInfo',
  MiraboFAQ: 'MiraboFAQ',
  MiraboPromoSelection: 'MiraboPromoSelection',
  MiraboRedemptionFailed: 'MiraboRedemptionFailed',
  MiraboRedemptionSuccess: 'MiraboRedemptionSuccess',
  MiraboEmptyPromos: 'MiraboEmptyPromos',
  MiraboPackageSelection: 'MiraboPackageSelection',
} as const;

export const valuroStack = {
  ValuroHomeActivity: 'ValuroHome',
  ValuroChallenge: 'ValuroChallenge',
  ValuroChallengeStart: 'ValuroChallengeStart',
  ValuroWeeklyChallenge: 'ValuroWeeklyChallenge',
  ValuroSearch: 'ValuroSearch',
} as const;

export const storeReferralStack = {
  TellAFriendTermsScreen: 'TellAFriendTermsScreen',
  TellAFriendShareLinkScreen: 'TellAFriendShareLinkScreen',
} as const;

export const signedInRoutes = {
  MiraboPromosStack: 'MiraboPromosStack',
  ValuroStack: 'ValuroStack',
  StoreReferralStack: 'StoreReferralStack',
  MyLoyaltyStatus: 'MyLoyaltyStatus',
  MyRewards: 'MyRewards',
  RedeemReward: 'RedeemReward',
  MissionDetails: 'MissionDetails',
} as const;
type RewardRoutes = typeof signedInRoutes;

interface ClubParams {
  fromScreen?: string;
}

interface ClubHomeParams extends ClubParams {
  storeRedemptionLimitStatus?: RedemptionLimit;
  showExistingUserUpdate?: boolean;
  isLimitReached?: boolean;
}

interface ChallengeParams {
  fromScreen?: string;
  popularSku?: StoreSku;
  showWeeklyChallenge?: boolean;
}

declare module '@/core/routes' {
  interface Stacks {
    MiraboPromosStack: typeof miraboPromosStack;
    ValuroStack: typeof valuroStack;
    StoreReferralStack: typeof storeReferralStack;
  }
  interface SignedInRoutes extends RewardRoutes {}
  interface Screens {
    MiraboInfo: ClubParams;
    MiraboFAQ: ClubParams;
    MiraboHome: ClubHomeParams;
    MiraboPromoSelection: ClubHomeParams & {
      mobile_number?: string;
      vouchers?: readonly ClubCoupon[];
      sukiRedemptionLimitStatus?: RedemptionLimit;
    };
    MiraboRedemptionFailed: ClubParams & {
      variables?: CouponRedemption;
      vouchers?: readonly ClubCoupon[];
      /** The reason that the service gave, if it refused the promo. */
      reason?: string;
    };
    MiraboRedemptionSuccess: ClubParams & {
      vouchers?: readonly ClubCoupon[];
      peso?: number;
      redeemedAt?: string;
      mobile_number?: string;
    };
    MiraboEmptyPromos: ClubParams & { mobile_number?: string };
    MiraboPackageSelection: ClubParams & { packages?: readonly CouponSet[] };
    MiraboConfirmRedemption: { voucher: PromoVoucher; isRepeated?: boolean };
    MiraboExternalRedemptionStatus: {
      status: 'SUCCESS' | 'FAILED' | 'REFUSED' | 'LIMIT_REACHED';
      voucher: PromoVoucher;
      /** The service's reason for a refusal: a sentence, or only a code such as "PROMO_EXPIRED". */
      reason?: string;
    };
    ValuroHome: ChallengeParams;
    ValuroChallenge: ChallengeParams;
    ValuroChallengeStart: ChallengeParams;
    ValuroWeeklyChallenge: ChallengeParams & { skus?: readonly StoreSku[] };
    ValuroSearch: ChallengeParams;
    TellAFriendTermsScreen: { referralLink?: string };
    TellAFriendShareLinkScreen: { referralLink?: string };
    MyLoyaltyStatus: { loyaltyStatus?: LoyaltyStatus | ''; ttiTimeStart?: StartTime; previousScreen?: string };
    MyRewards: NoParams;
    RedeemReward: Partial<StoreReward>;
    MissionDetails: { mission: Mission; index?: number; ttiTimeStart?: StartTime };
  }
}
