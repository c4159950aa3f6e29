import { envConfig } from '@/core/settings/envConfig';

/**
 * Whether the account was created in this app. The service answers with the type of the first app, or only with true.
 */
export const isFirstApp = (firstApp?: string | boolean | null) =>
  firstApp === true || firstApp === envConfig.X_APP_TYPE;
