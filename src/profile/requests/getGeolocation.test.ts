import { fakeBackEnd } from '@/services/requests/fakeBackEnd';
import { getGeolocation, getGeolocationViaLongLat } from './getGeolocation';

const names = ['Ibayo', 'Marilao', 'Bulacan'].map((name) => ({ long_name: name, short_name: name.slice(0, 3) }));

test.each([
  ['all its names', [{ address_components: names }], ['Bul', 'Marilao', 'Ibayo']],
  ['two of its names', [{ address_components: names.slice(0, 2) }], ['', 'Marilao', 'Ibayo']],
  ['no place', [], 'failed'],
])('a point for which the service knows %s', async (_, results, expected) => {
  const [request] = [fakeBackEnd(() => ({ body: { results } }))];
  const found = await new Promise((resolve) =>
    getGeolocationViaLongLat({
      coords: { lat: 14.7, lng: 120.9 },
      onCompleted: resolve,
      onFailed: () => resolve('failed'),
    }),
  );
  expect(found).toEqual(expected);
  // The headers contain nothing about the app or the store owner, because the request goes to an outside service.
  expect(Object.keys(request[0]?.headers ?? {})).toEqual(['content-type']);
});

test('an address gives its point', async () => {
  fakeBackEnd(() => ({ body: { results: [{ geometry: { location: { lat: 1, lng: 2 } } }] } }));
  const found = await new Promise((resolve) =>
    getGeolocation({ address: 'x', onCompleted: resolve, onFailed: resolve }),
  );
  expect(found).toEqual({ latitude: 1, longitude: 2 });
});
