import { localities } from '@/contract/localities';

interface Place {
  city: string;
  /** The group of places that get deliveries together. Null if nobody delivers to this place. */
  cluster: string | null;
  latitude: number;
  longitude: number;
}

const places: Place[] = [
  { city: 'Marilao', cluster: '12', latitude: 14.7581, longitude: 120.9482 },
  { city: 'Meycauayan', cluster: '12', latitude: 14.7369, longitude: 120.9608 },
  { city: 'Valenzuela', cluster: '14', latitude: 14.7011, longitude: 120.983 },
  { city: 'Santa Rosa', cluster: '21', latitude: 14.3122, longitude: 121.1114 },
  { city: 'Infanta', cluster: null, latitude: 14.7425, longitude: 121.6494 },
];

const kilometres = (place: Place, latitude: number, longitude: number) =>
  Math.hypot((place.latitude - latitude) * 110.6, (place.longitude - longitude) * 107.3);

const nearest = (latitude: number, longitude: number) =>
  places.reduce((best, place) =>
    kilometres(place, latitude, longitude) < kilometres(best, latitude, longitude) ? place : best,
  );

const reach = 15;

/** The cluster for a position on the map. Null if nobody delivers there. */
export const clusterAt = (latitude: number, longitude: number) => {
  const place = nearest(latitude, longitude);
  return kilometres(place, latitude, longitude) <= reach ? place.cluster : null;
};

export const addressAt = (latitude: number, longitude: number) => {
  const { city } = nearest(latitude, longitude);
  const first = localities.find((locality) => locality.city === city);
  return { province: first?.province, city, barangay: first?.locality };
};

/** Finds the first known city in an address, and returns its position. */
export const pointOf = (address: string) => {
  const place = places.find(({ city }) => address.includes(city));
  return place && { lat: place.latitude, lng: place.longitude };
};
