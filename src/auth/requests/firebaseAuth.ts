import { resultOrTimeout } from '@/platform/device/idle';
import { recordError } from '@/platform/vendors/crashReports';
import { hostedAuth } from '@/platform/vendors/hostedAuth';

// `hostedAuth` is an outside sign-in service. The app works without it, so only record its errors, and don't wait long
// for its answer.
let latest: 'signIn' | 'signOut';
const ask = async (action: typeof latest): Promise<void> => {
  latest = action;
  await hostedAuth()[action]();
  // A late answer may have undone a newer request, so send the newer one again.
  if (latest !== action) return ask(latest);
};
export const firebaseAuthSignIn = () => resultOrTimeout(ask('signIn').catch(recordError));
export const firebaseAuthSignOut = () => resultOrTimeout(ask('signOut').catch(recordError));
