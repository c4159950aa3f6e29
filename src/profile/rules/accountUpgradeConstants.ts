import { nameTable } from '@/contract/names/nameTable';

export const TIER_NAMES = nameTable(['BRONZE', 'SILVER', 'GOLD', 'PLATINUM']);
export type TierName = keyof typeof TIER_NAMES;

/** The service raises a store's tier; its owner can ask for the step from bronze to silver alone. */
export const PROFILE_UPGRADE_TIERS: Readonly<
  Record<TierName, { name: TierName; code: string; next: TierName | null }>
> = {
  BRONZE: { name: 'BRONZE', code: '0', next: 'SILVER' },
  SILVER: { name: 'SILVER', code: '1', next: null },
  GOLD: { name: 'GOLD', code: '2', next: null },
  PLATINUM: { name: 'PLATINUM', code: '3', next: null },
};

/** Where the form for an upgrade was opened. */
export const ACCESS_POINTS = { ORDER: 'order', ESERV: 'eserv', CENTRAL: 'central' } as const;
export type AccessPoint = (typeof ACCESS_POINTS)[keyof typeof ACCESS_POINTS];

// What the form says when it closes
export const UPGRADE_SUCCESS_STATUSES: readonly string[] = ['success', 'processing'];
export const NO_SERVICE_STATUS: readonly string[] = ['no-business', 'unserviceable'];
