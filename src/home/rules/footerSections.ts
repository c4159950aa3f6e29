import { featureFlagKeys } from '@/contract/featureFlagKeys';
import { isFeatureEnabled } from '@/core/featureFlags';
import { envConfig } from '@/core/settings/envConfig';

/** Which sections a store gets to see below its suppliers. */
export const getFooterSections = (flags?: Readonly<Record<string, unknown>>) => {
  const isOn = (key: keyof typeof featureFlagKeys) => isFeatureEnabled(flags, featureFlagKeys[key]);
  const news = isOn('MARKETING_TOOLS');
  if (!envConfig.IS_NEW_HOME_SCREEN) {
    return { banners: true, vouchers: isOn('VOUCHERS'), news, lists: true, questions: isOn('DRIP_QUESTION') };
  }
  return { banners: news, vouchers: false, news, lists: false, questions: false };
};
