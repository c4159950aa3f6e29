import { nameTable } from '@/contract/names/nameTable';

export const TIER_NAMES = nameTable(['BRONZE', 'SILVER', 'GOLD', 'PLATINUM']);
export type TierName = keyof typeof TIER_NAMES;

/** The server decides which tier a store has. The owner can only ask to go from bronze to silver. */
export const PROFILE_UPGRADE_TIERS: Readonly<
  Record<TierName, { name: TierName; code: string; next: TierName | null }>
> = {
  BRONZE: { name: 'BRONZE', code: '0', next: 'SILVER' },
  SILVER: { name: 'SILVER', code: '1', next: null },
  GOLD: { name: 'GOLD', code: '2', next: null },
  PLATINUM: { name: 'PLATINUM', code: '3', next: null },
};

/** The part of the app from which the upgrade form was opened. */
export const ACCESS_POINTS = { ORDER: 'order', ESERV: 'eserv', CENTRAL: 'central' } as const;
export type AccessPoint = (typeof ACCESS_POINTS)[keyof typeof ACCESS_POINTS];

// When the upgrade form closes, it sends a status. These lists say which statuses mean success, and which mean that the
// store gets no service.
export const UPGRADE_SUCCESS_STATUSES: readonly string[] = ['success', 'processing'];
export const NO_SERVICE_STATUS: readonly string[] = ['no-business', 'unserviceable'];
