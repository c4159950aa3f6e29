import { envConfig } from '@/core/settings/envConfig';

/**
 * True if the account was created in this app. The server sends true, or the type of the app that created the account.
 */
export const isFirstApp = (firstApp?: string | boolean | null) =>
  firstApp === true || firstApp === envConfig.X_APP_TYPE;
