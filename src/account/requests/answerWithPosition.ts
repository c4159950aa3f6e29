import { getCurrentPosition } from '@/platform/device/location';
import { type LocationError, locationFaults } from '@/platform/device/locationRequest';

const patience = 30_000;

const reply = (command: 'locationSuccess' | 'locationError', data: object) =>
  JSON.stringify({ command, data: { lat: null, lng: null, accuracy: null, method: 'app', error: null, ...data } });

/** What a web form hears that has asked where the store is: the place, or which settings stand in the way. */
export const answerWithPosition = () =>
  getCurrentPosition({ timeout: patience, maximumAge: 0 }).then(
    ({ latitude, longitude, accuracy }) => reply('locationSuccess', { lat: latitude, lng: longitude, accuracy }),
    ({ code }: LocationError) =>
      reply('locationError', {
        error: code === locationFaults.denied ? 'openAppSettings' : 'openLocationSettings',
      }),
  );
