import { recordError } from '@/platform/vendors/crashReports';
import { hostedAuth } from '@/platform/vendors/hostedAuth';

// `hostedAuth` is an outside sign-in service. If it fails, only record the error, because the app works without it.
export const firebaseAuthSignIn = () => hostedAuth().signIn().catch(recordError);
export const firebaseAuthSignOut = () => hostedAuth().signOut().catch(recordError);
