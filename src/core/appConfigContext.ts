import type { PartnerConfig } from '@/contract/tabs';
import { envConfig } from './settings/envConfig';
import { sharedContext } from './state/sharedContext';

interface AppConfig {
  /** True after this app has sent the ids of the store to the host app. */
  isNativePreferencesApplied: boolean;
  isAppconfigured: boolean;
  /** Says which tabs are shown. */
  vantiroConfig: PartnerConfig;
  initialProductScreen: string;
}

export const AppConfigContext = sharedContext<AppConfig>({
  isNativePreferencesApplied: false,
  isAppconfigured: false,
  vantiroConfig: envConfig.DEFAULT_APP_CONFIG,
  initialProductScreen: 'ProductCategories',
});

export const updateAppConfig = AppConfigContext.update;
