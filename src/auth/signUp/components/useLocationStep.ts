import { useState } from 'react';
import { findPosition, storePoint } from '@/account/requests/findPosition';
import { updateMapLocation } from '@/account/state/mapLocationSlice';
import { getCurrentTime } from '@/analytics/timing';
import type { SignUpRecord } from '@/auth/routes';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { dispatch } from '@/core/state/store';
import { useNavigation } from '@/core/useNavigation';
import { isLocationGranted } from '@/platform/device/location';
import { Toast } from '@/ui/overlays/Toast';

interface Store {
  record: SignUpRecord;
  mobileNumber: string;
}

/**
 * Leads to the store's address, with the place where the owner is if the app may know it. Without the permission it
 * leads to the screen that asks for it. `onEnd` is called when the next screen opens.
 */
export const useLocationStep = (onEnd: () => void) => {
  const navigation = useNavigation();
  const [isLocating, setLocating] = useState(false);

  const openLocationStep = async (store: Store) => {
    try {
      if (!(await isLocationGranted())) {
        onEnd();
        return navigation.navigate('LocationConfirmation', { ...store, ttiTimeStart: getCurrentTime() });
      }
      setLocating(true);
      dispatch(updateMapLocation(storePoint(store.record, await findPosition(5000))));
      onEnd();
      navigation.navigate('DeliveryAddress', { ...store });
    } catch (error) {
      onEnd();
      Toast({ message: `${texts.ERROR_IN_GETLOCATION_MAPS_SCREEN}:  ${error}` });
    } finally {
      setLocating(false);
    }
  };

  return { openLocationStep, isLocating };
};
