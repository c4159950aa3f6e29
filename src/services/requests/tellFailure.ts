import { envConfig } from '@/core/settings/envConfig';
import { showToast } from '@/platform/messages/toast';
import { RequestFailure } from './requestFailure';
import { SignInLost } from './runSignedIn';

/** Tells the owner why a request has failed. Where the sign-in is lost, the way to sign in again says enough. */
export const tellFailure = (error: unknown) => {
  if (!(error instanceof RequestFailure) || error instanceof SignInLost) return;
  // An answer without its content names no reason.
  showToast(error.message || envConfig.DEFAULT_ERROR_MESSAGE, { isShort: true });
};
