import { recordError } from '@/platform/vendors/crashReports';
import { hostedAuth } from '@/platform/vendors/hostedAuth';

// These never fail, because the sign-in can go on without the hosted service.
export const firebaseAuthSignIn = () => hostedAuth().signIn().catch(recordError);
export const firebaseAuthSignOut = () => hostedAuth().signOut().catch(recordError);
