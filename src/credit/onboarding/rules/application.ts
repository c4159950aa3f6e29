import type { LedraRequirements } from '@/profile/requests/ledraProfile';
import { profileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';

const { VERIFIED, SUBMITTED } = profileUpgradeStatus;

/**
 * Where an application for store credit goes on. What other lists ask of the store doesn't count. An answer that tells
 * nothing of the store's own list leaves it open: there may be nothing to complete.
 */
export const applicationStep = (statuses: LedraRequirements['response']) => {
  const { is_kyc_complete, is_gps_complete, is_photo_complete } = statuses ?? {};
  const own = [is_kyc_complete, is_gps_complete, is_photo_complete];
  if (!own.some(Boolean)) return;
  if (own.every((status) => status === VERIFIED)) return 'dashboard';
  return own.every((status) => status === VERIFIED || status === SUBMITTED) ? 'review' : 'requirements';
};
