import type { LedraRequirements } from '@/profile/requests/ledraProfile';
import { profileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';

const { VERIFIED, SUBMITTED } = profileUpgradeStatus;

/**
 * The next step for an owner who applies for store credit. Returns nothing if the service hasn't sent the state of any
 * requirement.
 */
export const applicationStep = (statuses: LedraRequirements['response']) => {
  const { is_kyc_complete, is_gps_complete, is_photo_complete } = statuses ?? {};
  const own = [is_kyc_complete, is_gps_complete, is_photo_complete];
  if (!own.some(Boolean)) return;
  if (own.every((status) => status === VERIFIED)) return 'dashboard';
  return own.every((status) => status === VERIFIED || status === SUBMITTED) ? 'review' : 'requirements';
};
