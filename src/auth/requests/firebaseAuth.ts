import { recordError } from '@/platform/vendors/crashReports';
import { hostedAuth } from '@/platform/vendors/hostedAuth';

// If the outside service fails, only record the error, because owners can sign in to the app without this service.
export const firebaseAuthSignIn = () => hostedAuth().signIn().catch(recordError);
export const firebaseAuthSignOut = () => hostedAuth().signOut().catch(recordError);
