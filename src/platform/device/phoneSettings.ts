import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

const tell = (opening: Promise<unknown>): Promise<boolean> =>
  opening.then(
    () => true,
    () => false,
  );

/** Opens what the phone lets this app do, and tells whether it could. */
export const openAppSettings = () => tell(Linking.openSettings());

/** Opens the switch for the phone's location. */
export const openLocationSettings = () =>
  Platform.OS === 'android' ? tell(startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS)) : openAppSettings();
