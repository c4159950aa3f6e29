import { shifted, toPixels, zoomFor } from './mapProjection';

const manila = { latitude: 14.5826, longitude: 120.9787 };

test('a point moved away and back returns to its place', () => {
  const away = shifted(manila, 17, 100, -250);
  expect(away.longitude).toBeGreaterThan(manila.longitude);
  expect(away.latitude).toBeGreaterThan(manila.latitude);
  const back = shifted(away, 17, -100, 250);
  expect(back.latitude).toBeCloseTo(manila.latitude, 9);
  expect(back.longitude).toBeCloseTo(manila.longitude, 9);
});

test('the wanted part of the land fills the map', () => {
  const zoom = zoomFor(0.0039, 740);
  const height = toPixels(manila, zoom).y - toPixels({ ...manila, latitude: manila.latitude + 0.0039 }, zoom).y;
  expect(height / 740).toBeGreaterThan(0.7);
  expect(height / 740).toBeLessThan(1.5);
});
