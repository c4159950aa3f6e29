import { useRef, useState } from 'react';
import { getCurrentPosition } from '@/platform/device/location';
import { type LocationError, locationFaults, type Point } from '@/platform/device/locationRequest';
import { locationTexts } from '@/profile/rules/locationTexts';
import { Toast } from '@/ui/overlays/Toast';

const patience = 45_000;

const tellFault = ({ code }: LocationError) => {
  const isOff = code === locationFaults.servicesOff;
  Toast({ message: isOff ? locationTexts.TURN_ON_GPS_LOCATION : locationTexts.LOCATION_NOT_FOUND, isShort: !isOff });
  return undefined;
};

/**
 * `locate` gives the device's position. If it can't find the position, it shows a message and gives undefined. If the
 * owner doesn't want to wait, call `goOnWithout`. Then `locate` gives undefined at once.
 */
export const usePosition = () => {
  const [isLocating, setLocating] = useState(false);
  const giveUp = useRef(() => {});
  const locate = (maximumAge: number): Promise<Point | undefined> => {
    setLocating(true);
    const left = new Promise<undefined>((resolve) => {
      giveUp.current = () => resolve(undefined);
    });
    return Promise.race([left, getCurrentPosition({ timeout: patience, maximumAge })])
      .catch(tellFault)
      .finally(() => setLocating(false));
  };
  return { locate, isLocating, goOnWithout: () => giveUp.current() };
};

/** The location in the store's record, or else the device's position. If neither is known, both numbers are 0. */
export const storePoint = (record: object = {}, position?: Point): Point => {
  const { point_x, point_y } = record as { point_x?: unknown; point_y?: unknown };
  return {
    latitude: Number(point_y) || position?.latitude || 0,
    longitude: Number(point_x) || position?.longitude || 0,
  };
};
