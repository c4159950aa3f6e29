import { envConfig } from '@/core/settings/envConfig';
import { originOf } from '@/platform/links/originOf';

/**
 * A script that gives the owner's access token to a web form. It checks the URL of the page, because another page may
 * have replaced the form.
 */
export const tokenScript = (formAddress: string, accessToken: string) => {
  const record = { type: 'jwt', token: { access_token: accessToken, 'x-app-type': envConfig.X_APP_TYPE } };
  return `if (location.origin === ${JSON.stringify(originOf(formAddress))}) {
    if (typeof window.onJwtReceived === 'function') window.onJwtReceived(${JSON.stringify(record)});
    else console.warn('No JWT handler found in web page');
  }`;
};
