import { envConfig } from '@/core/settings/envConfig';
import { originOf } from '@/platform/links/originOf';

/**
 * Gives a web form the owner's sign-in. The script looks itself where it runs: by then another page may have taken the
 * form's place.
 */
export const tokenScript = (formAddress: string, accessToken: string) => {
  const record = { type: 'jwt', token: { access_token: accessToken, 'x-app-type': envConfig.X_APP_TYPE } };
  return `if (location.origin === ${JSON.stringify(originOf(formAddress))}) {
    if (typeof window.onJwtReceived === 'function') window.onJwtReceived(${JSON.stringify(record)});
    else console.warn('No JWT handler found in web page');
  }`;
};
