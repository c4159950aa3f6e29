import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

const tell = (opening: Promise<unknown>): Promise<boolean> =>
  opening.then(
    () => true,
    () => false,
  );

/** Opens the phone's settings for this app. False if that failed. */
export const openAppSettings = () => tell(Linking.openSettings());

export const openLocationSettings = () =>
  Platform.OS === 'android' ? tell(startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS)) : openAppSettings();
