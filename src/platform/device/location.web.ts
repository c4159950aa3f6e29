import { LocationError, locationFaults, type Position, type PositionRequest } from './locationRequest';

/** Whether the page may read the position. It is false if the browser can't tell. */
export const isLocationGranted = async () => {
  try {
    return (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';
  } catch {
    return false;
  }
};

let latest: { position: Position; foundAt: number } | undefined;

/**
 * Gives the latest position again if it is new enough, because a browser may never answer a second request that comes
 * soon after the first.
 */
export const getCurrentPosition = async ({ timeout, maximumAge }: PositionRequest) => {
  if (latest && Date.now() - latest.foundAt <= maximumAge) return latest.position;
  return new Promise<Position>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => {
        latest = { position: { latitude, longitude, accuracy }, foundAt: Date.now() };
        resolve(latest.position);
      },
      ({ code }) => reject(new LocationError(code)),
      { enableHighAccuracy: true, timeout, maximumAge },
    ),
  );
};

/** This requests the position, because a browser asks the owner for permission only at such a request. */
export const askForLocation = () =>
  getCurrentPosition({ timeout: 10_000, maximumAge: Number.POSITIVE_INFINITY }).then(
    () => true,
    ({ code }: LocationError) => code !== locationFaults.denied,
  );
