import { envConfig } from '@/core/settings/envConfig';
import { showToast } from '@/platform/messages/toast';
import { RequestFailure } from './requestFailure';
import { SignInLost } from './runSignedIn';

/**
 * Tells the owner why a request has failed. If the sign-in is lost, no message appears, because the app asks for a new
 * sign-in.
 */
export const tellFailure = (error: unknown) => {
  if (!(error instanceof RequestFailure) || error instanceof SignInLost) return;
  // Some failures have no message of their own.
  showToast(error.message || envConfig.DEFAULT_ERROR_MESSAGE, { isShort: true });
};
