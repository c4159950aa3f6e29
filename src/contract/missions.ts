/** Missions that add up the pesos of a service's sales or payments. */
export const MISSION_BLOCK_GMV_MISSIONS = ['TELCO_GMV', 'WALLETS_GMV', 'BILLS_GMV'] as const;
/** Missions that count how many orders, sales or payments there were. */
export const MISSION_BLOCK_COUNT_MISSIONS = ['OA_ORDER_COUNT', 'BILLS_COUNT', 'TELCO_COUNT', 'WALLETS_COUNT'] as const;
export const ESERV_MISSION_BLOCK_MISSIONS = [...MISSION_BLOCK_GMV_MISSIONS, ...MISSION_BLOCK_COUNT_MISSIONS] as const;

export const MISSION_METRICS = {
  TELCO_GMV: 'TELCO_GMV',
  WALLETS_GMV: 'WALLETS_GMV',
  BILLS_GMV: 'BILLS_GMV',
  OA_ORDER_COUNT: 'OA_ORDER_COUNT',
  BILLS_COUNT: 'BILLS_COUNT',
  TELCO_COUNT: 'TELCO_COUNT',
  WALLETS_COUNT: 'WALLETS_COUNT',
} as const;

/** A mission with this metric is a spin of the prize wheel. */
export const SPIN_THE_WHEEL = 'SPIN_THE_WHEEL';

export const MissionRewardTypes = {
  /** A voucher for an order. */
  FMCG_PROMO: 'FMCG_PROMO',
  /** Coins. */
  REBATE: 'REBATE',
  /** A reward that is only described in a text. */
  TEXT: 'TEXT',
  /** A thing that is delivered to the store. */
  PHYSICAL_ITEM: 'PHYSICAL_ITEM',
} as const;
/** Events after which the prize wheel appears. */
export const SPIN_TRIGGERS = { OPEN: 'OPEN_APP', PLACE_ORDER: 'PLACE_ORDER' } as const;
