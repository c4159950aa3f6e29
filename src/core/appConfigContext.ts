import type { PartnerConfig } from '@/contract/tabs';
import { envConfig } from './settings/envConfig';
import { sharedContext } from './state/sharedContext';

interface AppConfig {
  /** True once the host app knows which store this is. */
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
