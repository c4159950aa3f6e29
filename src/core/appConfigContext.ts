import type { PartnerConfig } from '@/contract/tabs';
import { envConfig } from './settings/envConfig';
import { sharedContext } from './state/sharedContext';

interface AppConfig {
  /** The host app has been told who the store is. */
  isNativePreferencesApplied: boolean;
  isAppconfigured: boolean;
  /** Decides which tabs are there. */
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
