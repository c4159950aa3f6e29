import { restPaths } from '@/contract/paths/restPaths';
import { envConfig } from '@/core/settings/envConfig';
import { isEmpty } from '@/core/values/isEmpty';
import { noAuthPostRequest } from '@/services/requests/sending/noAuthPostRequest';
import { nonEServicesGetRequest } from '@/services/requests/sending/nonEServicesGetRequest';

interface GeocodedPlace {
  /** From the smallest area to the largest: barangay, city, province. */
  address_components?: readonly { long_name?: string; short_name?: string }[];
  geometry?: { location?: { lat?: number; lng?: number } };
}

const { GEOCODING_BASE_URL: baseURL, GOOGLE_MAPS_PLATFORM_KEY: key } = envConfig;
const path = restPaths.GEO_CODING.GEO_CODE_JSON;

type PlaceNames = readonly [province: string, city: string, barangay: string];

interface PlaceLookup {
  coords: { lat: number; lng: number };
  /** Called with null if the answer is empty. Unknown names are empty texts. */
  onCompleted: (names: PlaceNames | null) => void;
  onFailed: (none: null) => void;
}

/** Finds the names of the province, city and barangay at a point. */
export const getGeolocationViaLongLat = ({ coords: { lat, lng }, onCompleted, onFailed }: PlaceLookup) =>
  nonEServicesGetRequest({
    baseURL,
    path,
    params: {
      latlng: `${lat},${lng}`,
      result_type: 'administrative_area_level_5|locality|political',
      key,
      locationtype: 'APPROXIMATE',
    },
    successCallback: (answer) => {
      if (isEmpty(answer)) return onCompleted(null);
      const [place] = (answer.results ?? []) as GeocodedPlace[];
      if (!place) return onFailed(null);
      const [barangay, city, province] = place.address_components ?? [];
      onCompleted([province?.short_name ?? '', city?.long_name ?? '', barangay?.long_name ?? '']);
    },
    failCallback: () => onFailed(null),
    unauthorized: () => onFailed(null),
  });

interface PointLookup {
  address?: string;
  /** For an unknown address, the coordinates are undefined. */
  onCompleted: (point: { latitude?: number; longitude?: number }) => void;
  onFailed: (none: object) => void;
}

/** Finds the coordinates of an address. */
export const getGeolocation = ({ address = '', onCompleted, onFailed }: PointLookup) =>
  noAuthPostRequest({
    baseURL,
    path,
    data: { address, key },
    isUrlEncoded: true,
    successCallback: ({ results }) => {
      const [place] = (results ?? []) as GeocodedPlace[];
      const { lat, lng } = place?.geometry?.location ?? {};
      onCompleted({ latitude: lat, longitude: lng });
    },
    failCallback: () => onFailed({}),
  });
