import { LocationError, locationFaults, type Position, type PositionRequest } from './locationRequest';

/** Whether the page may read the position. False also if the browser doesn't answer this. */
export const isLocationGranted = async () => {
  try {
    return (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';
  } catch {
    return false;
  }
};

let latest: { position: Position; foundAt: number } | undefined;

/** The latest position is stored, because a browser that is asked again at once may never answer. */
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

/** A browser asks the owner when a page first requests the position. */
export const askForLocation = () =>
  getCurrentPosition({ timeout: 10_000, maximumAge: Number.POSITIVE_INFINITY }).then(
    () => true,
    ({ code }: LocationError) => code !== locationFaults.denied,
  );
