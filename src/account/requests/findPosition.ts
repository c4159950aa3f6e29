import { locationTexts } from '@/account/rules/locationTexts';
import { getCurrentPosition } from '@/platform/device/location';
import { type LocationError, locationFaults, type Point } from '@/platform/device/locationRequest';
import { Toast } from '@/ui/overlays/Toast';

const patience = 45_000;

/** Where the device is. When that can't be told, the owner hears why, and it gives nothing. */
export const findPosition = (maximumAge: number): Promise<Point | undefined> =>
  getCurrentPosition({ timeout: patience, maximumAge }).catch(({ code }: LocationError) => {
    const isOff = code === locationFaults.servicesOff;
    Toast({ message: isOff ? locationTexts.TURN_ON_GPS_LOCATION : locationTexts.LOCATION_NOT_FOUND, isShort: !isOff });
    return undefined;
  });

/** The place that a store's record holds goes before the device's. Without either, both numbers are 0. */
export const storePoint = (record: object = {}, position?: Point): Point => {
  const { point_x, point_y } = record as { point_x?: unknown; point_y?: unknown };
  return {
    latitude: Number(point_y) || position?.latitude || 0,
    longitude: Number(point_x) || position?.longitude || 0,
  };
};
