import { applicationId, nativeApplicationVersion } from 'expo-application';

/** The installed version: "major.minor.patch". */
export const appVersion = nativeApplicationVersion ?? '';
/** The id under which the app store lists the app. */
export const packageId = applicationId ?? '';
