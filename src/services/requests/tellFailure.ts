import { showToast } from '@/platform/toast';
import { RequestFailure } from './requestFailure';
import { SignInLost } from './runSignedIn';

/** Tells the owner why a request has failed. Where the sign-in is lost, the way to sign in again says enough. */
export const tellFailure = (error: unknown) => {
  if (error instanceof RequestFailure && !(error instanceof SignInLost)) showToast(error.message, { isShort: true });
};
