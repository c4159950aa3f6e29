import { recordError } from '@/platform/vendors/crashReports';
import { hostedAuth } from '@/platform/vendors/hostedAuth';

// These functions never fail, because owners can sign in to the app without this outside service.
export const firebaseAuthSignIn = () => hostedAuth().signIn().catch(recordError);
export const firebaseAuthSignOut = () => hostedAuth().signOut().catch(recordError);
