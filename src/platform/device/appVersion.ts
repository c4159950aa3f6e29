import { applicationId, nativeApplicationVersion } from 'expo-application';

/** The installed version: "major.minor.patch". */
export const appVersion = nativeApplicationVersion ?? '';
/** What the store lists the app under. */
export const packageId = applicationId ?? '';
