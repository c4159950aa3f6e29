import { useState } from 'react';
import { updateMapLocation } from '@/account/state/mapLocationSlice';
import { getCurrentTime } from '@/analytics/timing';
import type { SignUpRecord } from '@/auth/routes';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { dispatch } from '@/core/store';
import { useNavigation } from '@/core/useNavigation';
import { getCurrentPosition, isLocationGranted } from '@/platform/location';
import { type LocationError, locationFaults } from '@/platform/locationRequest';
import { Toast } from '@/ui/components/Toast';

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
      await getCurrentPosition({ timeout: 45_000, maximumAge: 5000 }).then(
        ({ latitude, longitude }) => {
          const { point_x, point_y } = store.record;
          dispatch(
            updateMapLocation({ latitude: Number(point_y) || latitude, longitude: Number(point_x) || longitude }),
          );
        },
        ({ code }: LocationError) => {
          const isOff = code === locationFaults.servicesOff;
          Toast({ message: isOff ? texts.TURN_ON_GPS_LOCATION : texts.LOCATION_NOT_FOUND, isShort: !isOff });
        },
      );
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
