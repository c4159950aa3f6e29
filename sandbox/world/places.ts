interface City {
  province: string;
  city: string;
  /** Delivery cluster; null where nothing is delivered. */
  cluster: string | null;
  latitude: number;
  longitude: number;
  barangays: string[];
}

const cities: City[] = [
  {
    province: 'Bulacan',
    city: 'Marilao',
    cluster: '12',
    latitude: 14.7581,
    longitude: 120.9482,
    barangays: ['Abangan Norte', 'Ibayo', 'Lias', 'Loma de Gato', 'San Roque', 'Santa Rosa I'],
  },
  {
    province: 'Bulacan',
    city: 'Meycauayan',
    cluster: '12',
    latitude: 14.7369,
    longitude: 120.9608,
    barangays: ['Bancal', 'Calvario', 'Malhacan', 'Pandayan', 'Saluysoy'],
  },
  {
    province: 'Metro Manila',
    city: 'Valenzuela',
    cluster: '14',
    latitude: 14.7011,
    longitude: 120.983,
    barangays: ['Gen. T. de Leon', 'Karuhatan', 'Malinta', 'Marulas', 'Paso de Blas'],
  },
  {
    province: 'Laguna',
    city: 'Santa Rosa',
    cluster: '21',
    latitude: 14.3122,
    longitude: 121.1114,
    barangays: ['Balibago', 'Dila', 'Labas', 'Macabling', 'Tagapo'],
  },
  {
    province: 'Quezon',
    city: 'Infanta',
    cluster: null,
    latitude: 14.7425,
    longitude: 121.6494,
    barangays: ['Comon', 'Dinahican', 'Poblacion 1'],
  },
];

export const localities = cities.flatMap(({ province, city, cluster, barangays }, place) =>
  barangays.map((locality, index) => ({
    id: String(place * 100 + index + 1),
    locality,
    city,
    province,
    is_deleted: '0',
    is_serviceable: cluster ? '1' : '0',
  })),
);

const kilometres = (place: City, latitude: number, longitude: number) =>
  Math.hypot((place.latitude - latitude) * 110.6, (place.longitude - longitude) * 107.3);

const nearest = (latitude: number, longitude: number) =>
  cities.reduce((best, place) =>
    kilometres(place, latitude, longitude) < kilometres(best, latitude, longitude) ? place : best,
  );

const reach = 15;

/** The cluster that delivers to a point, or null. */
export const clusterAt = (latitude: number, longitude: number) => {
  const place = nearest(latitude, longitude);
  return kilometres(place, latitude, longitude) <= reach ? place.cluster : null;
};

export const addressAt = (latitude: number, longitude: number) => {
  const { province, city, barangays } = nearest(latitude, longitude);
  return { province, city, barangay: barangays[0] };
};

/** The point of the first city that an address names. */
export const pointOf = (address: string) => {
  const place = cities.find(({ city }) => address.includes(city));
  return place && { lat: place.latitude, lng: place.longitude };
};
