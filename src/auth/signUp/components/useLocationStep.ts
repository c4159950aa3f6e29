import { getCurrentTime } from '@/analytics/timing';
import type { SignUpRecord } from '@/auth/routes';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { dispatch } from '@/core/state/store';
import { useNavigation } from '@/core/useNavigation';
import { isLocationGranted } from '@/platform/device/location';
import { storePoint, usePosition } from '@/profile/requests/usePosition';
import { updateMapLocation } from '@/profile/state/mapLocationSlice';
import { Toast } from '@/ui/overlays/Toast';

interface Store {
  record: SignUpRecord;
  mobileNumber: string;
}

/**
 * Opens the screen for the store's address, with the map at the owner's position. If the app may not read the position,
 * it opens the screen that asks for the permission.
 */
export const useLocationStep = () => {
  const navigation = useNavigation();
  const { locate, ...wait } = usePosition();

  const openLocationStep = async (store: Store, isAwaited: () => boolean) => {
    try {
      const isGranted = await isLocationGranted();
      const position = isGranted ? await locate(5000) : undefined;
      if (!isAwaited()) return;
      if (!isGranted) return navigation.navigate('LocationConfirmation', { ...store, ttiTimeStart: getCurrentTime() });
      dispatch(updateMapLocation(storePoint(store.record, position)));
      navigation.navigate('DeliveryAddress', { ...store });
    } catch (error) {
      Toast({ message: `${texts.ERROR_IN_GETLOCATION_MAPS_SCREEN}:  ${error}` });
    }
  };

  return { openLocationStep, ...wait };
};
