import type { LedraRequirements } from '@/profile/requests/ledraProfile';
import { profileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';

const { VERIFIED, SUBMITTED } = profileUpgradeStatus;

/**
 * The next step of an application for store credit. Only the three requirements for the store itself count. If the
 * answer has none of them, there is no next step, because there may be nothing to complete.
 */
export const applicationStep = (statuses: LedraRequirements['response']) => {
  const { is_kyc_complete, is_gps_complete, is_photo_complete } = statuses ?? {};
  const own = [is_kyc_complete, is_gps_complete, is_photo_complete];
  if (!own.some(Boolean)) return;
  if (own.every((status) => status === VERIFIED)) return 'dashboard';
  return own.every((status) => status === VERIFIED || status === SUBMITTED) ? 'review' : 'requirements';
};
