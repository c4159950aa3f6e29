import { LocationError, locationFaults, type Point, type PositionRequest } from './locationRequest';

/** Not every browser tells. */
export const isLocationGranted = async () => {
  try {
    return (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';
  } catch {
    return false;
  }
};

export const getCurrentPosition = ({ timeout, maximumAge }: PositionRequest) =>
  new Promise<Point>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code }) => reject(new LocationError(code)),
      { enableHighAccuracy: true, timeout, maximumAge },
    ),
  );

/** A browser asks when it is first asked for the place. */
export const askForLocation = () =>
  getCurrentPosition({ timeout: 10_000, maximumAge: Number.POSITIVE_INFINITY }).then(
    () => true,
    ({ code }: LocationError) => code !== locationFaults.denied,
  );
