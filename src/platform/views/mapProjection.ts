import type { Point } from '@/platform/device/locationRequest';

const tileSize = 256;
const radians = Math.PI / 180;

const scaleOf = (zoom: number) => tileSize * 2 ** zoom;

/** The position of a point on the map of the whole world, in pixels from the top left corner. */
export const toPixels = ({ latitude, longitude }: Point, zoom: number) => {
  const sine = Math.sin(latitude * radians);
  return {
    x: scaleOf(zoom) * (longitude / 360 + 0.5),
    y: scaleOf(zoom) * (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)),
  };
};

const fromPixels = ({ x, y }: { x: number; y: number }, zoom: number): Point => ({
  latitude: Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / scaleOf(zoom)))) / radians,
  longitude: (x / scaleOf(zoom) - 0.5) * 360,
});

/** Moves a point. `right` and `down` are in pixels. */
export const shifted = (point: Point, zoom: number, right: number, down: number): Point => {
  const { x, y } = toPixels(point, zoom);
  return fromPixels({ x: x + right, y: y + down }, zoom);
};

/** The zoom at which a map of this height shows about `latitudeDelta` degrees. */
export const zoomFor = (latitudeDelta: number, height: number) =>
  Math.round(Math.log2((height / tileSize) * (360 / latitudeDelta)));
