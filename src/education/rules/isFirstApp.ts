import { envConfig } from '@/core/settings/envConfig';

/** Whether an account was first made in this app. The service answers with an app's type, or with true alone. */
export const isFirstApp = (firstApp?: string | boolean | null) =>
  firstApp === true || firstApp === envConfig.X_APP_TYPE;
