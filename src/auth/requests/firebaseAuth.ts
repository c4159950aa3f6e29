import { recordError } from '@/platform/vendors/crashReports';
import { hostedAuth } from '@/platform/vendors/hostedAuth';

// The sign-in goes on without the hosted service, so these never fail.
export const firebaseAuthSignIn = () => hostedAuth().signIn().catch(recordError);
export const firebaseAuthSignOut = () => hostedAuth().signOut().catch(recordError);
