import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { askInTurn } from './askInTurn';
import { LocationError, locationFaults, type Position, type PositionRequest } from './locationRequest';

const isPrecise = ({ granted, android }: Awaited<ReturnType<typeof getForegroundPermissionsAsync>>) =>
  granted && (!android || android.accuracy === 'fine');

/** Whether the app may know the exact position. This doesn't ask the owner. */
export const isLocationGranted = () => getForegroundPermissionsAsync().then(isPrecise, () => false);

const ask = () => askInTurn(requestForegroundPermissionsAsync);

export const askForLocation = async () => isPrecise(await ask());

const find = async (maxAge: number) => {
  const known = await getLastKnownPositionAsync({ maxAge, requiredAccuracy: 100 });
  if (known) return known;
  const accuracy = Accuracy.High;
  // The phone may ask the owner to turn on Google's location service. If the owner refuses, GPS alone can do it.
  return getCurrentPositionAsync({ accuracy }).catch(() =>
    getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }),
  );
};

/** The device's position, as exact as possible. Throws a `LocationError`. */
export const getCurrentPosition = async ({ timeout, maximumAge }: PositionRequest): Promise<Position> => {
  if (!(await hasServicesEnabledAsync())) throw new LocationError(locationFaults.servicesOff);
  // The phone asks only owners who haven't decided yet.
  if (!(await ask()).granted) throw new LocationError(locationFaults.denied);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new LocationError(locationFaults.timedOut)), timeout);
  });
  try {
    const { coords } = await Promise.race([find(maximumAge), tooLong]);
    return { latitude: coords.latitude, longitude: coords.longitude, accuracy: coords.accuracy };
  } catch (error) {
    throw error instanceof LocationError ? error : new LocationError(locationFaults.unavailable);
  } finally {
    clearTimeout(timer);
  }
};
