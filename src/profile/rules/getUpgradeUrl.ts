import { envConfig } from '@/core/settings/envConfig';
import { appVersion } from '@/platform/device/appVersion';
import type { AccessPoint } from './accountUpgradeConstants';

/** The URL of the form with which a store asks for a higher tier. */
export const getUpgradeUrl = (service: AccessPoint, tierCode: string) =>
  `${envConfig.UPGRADE_PROFILE_WEBFORM}/?service=${service}&tier=${tierCode}&appversion=${appVersion}`;
