/** The tiers that the app knows, the lower one first. @public */
export const TIER_TYPES = ['SILVER', 'GOLD'] as const;

const gradientEdges = { gradientStart: { x: 0.2, y: 0 }, gradientEnd: { x: 0.5, y: 2 } };

export const tier = {
  SILVER: {
    code: 'SILVER',
    statusIcon: 'star',
    tabColor: '#ED5A29',
    gradientColor: ['rgb(208, 208, 208)', 'rgb(232, 232, 232)'],
    ...gradientEdges,
  },
  GOLD: {
    code: 'GOLD',
    statusIcon: 'crown',
    tabColor: '#EDAB00',
    gradientColor: ['rgb(240, 187, 51)', 'rgb(255, 216, 117)'],
    ...gradientEdges,
  },
} as const;

export interface LoyaltyBadge {
  __typename?: string;
  helpText?: string;
  ctaText?: string;
  ctaBGColor?: string;
  icon?: string;
  gradient?: string[];
  copyColor?: string;
  progressBGColor?: string;
  badgeLabel?: string;
}

export interface Tier {
  __typename?: string;
  name?: string;
  /** A `TierCode`, or one that this version doesn't know. */
  code?: string;
  main_label?: string;
  status_image?: string;
  card_image?: string;
  progress_image?: string;
  icon_color?: string;
  mission_card_color?: string;
  mission_text_color?: string;
  mission_wrapper_color?: string;
  reward_image?: string;
  reward_redirect?: string;
  reward_button_label?: string;
  next_tier?: { __typename?: string; name?: string; code?: string };
  loyaltyBadge?: LoyaltyBadge;
}

/** The store's tier and its progress in the loyalty programme. */
export interface LoyaltyStatus {
  __typename?: string;
  id?: string;
  targetPoints?: number;
  earnedPoints?: number;
  refreshDate?: string;
  tier?: Tier;
}
