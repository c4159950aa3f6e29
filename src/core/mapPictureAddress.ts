import { restPaths } from '@/contract/paths/restPaths';
import { envConfig } from '@/core/settings/envConfig';
import type { MapPicture } from '@/platform/views/map';

const { GEOCODING_BASE_URL, GOOGLE_MAPS_PLATFORM_KEY } = envConfig;

/** The URL of a map picture around a point. The picture comes from the service that also looks up addresses. */
export const mapPictureAddress = ({ latitude, longitude, zoom, width, height }: MapPicture) => {
  const query = { center: `${latitude},${longitude}`, zoom, size: `${width}x${height}`, scale: 2 };
  const parameters = Object.entries({ ...query, key: GOOGLE_MAPS_PLATFORM_KEY });
  const text = parameters.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&');
  return `${GEOCODING_BASE_URL}${restPaths.GEO_CODING.STATIC_MAP}?${text}`;
};
