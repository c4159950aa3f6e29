import { navigate } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { type AccessPoint, PROFILE_UPGRADE_TIERS } from '@/profile/rules/accountUpgradeConstants';
import { getUpgradeUrl } from '@/profile/rules/getUpgradeUrl';

/**
 * Opens the web form where the owner completes the profile to reach the silver tier. `handleMessage` gets the messages
 * that the form sends.
 */
export const onNavigateToCompleteProfile = (
  accessPoint: AccessPoint,
  handleMessage?: RouteParams<'OpenHyperLinkInApp'>['handleMessage'],
) =>
  navigate('OpenHyperLinkInApp', {
    urlToNavigate: getUpgradeUrl(accessPoint, PROFILE_UPGRADE_TIERS.SILVER.code),
    isAuthenticateWebformWithJWT: true,
    isGeoLocationEnabled: true,
    takesPhotos: true,
    handleMessage,
  });
