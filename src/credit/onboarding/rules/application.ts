import type { LedraRequirements } from '@/profile/requests/ledraProfile';
import { profileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';

const { VERIFIED, SUBMITTED } = profileUpgradeStatus;

/**
 * The next step for an owner who applies for store credit. It is the dashboard, a notice that the details are being
 * checked, or the missing requirements. If the service says nothing about the requirements, there is no next step.
 */
export const applicationStep = (statuses: LedraRequirements['response']) => {
  const { is_kyc_complete, is_gps_complete, is_photo_complete } = statuses ?? {};
  const own = [is_kyc_complete, is_gps_complete, is_photo_complete];
  if (!own.some(Boolean)) return;
  if (own.every((status) => status === VERIFIED)) return 'dashboard';
  return own.every((status) => status === VERIFIED || status === SUBMITTED) ? 'review' : 'requirements';
};
