interface City {
  province: string;
  city: string;
  isServiceable: boolean;
  barangays: readonly string[];
}

/** Add cities and barangays at the end only, because the id of a locality depends on its position. */
const cities: readonly City[] = [
  {
    province: 'Bulacan',
    city: 'Marilao',
    isServiceable: true,
    barangays: ['Abangan Norte', 'Ibayo', 'Lias', 'Loma de Gato', 'San Roque', 'Santa Rosa I'],
  },
  {
    province: 'Bulacan',
    city: 'Meycauayan',
    isServiceable: true,
    barangays: ['Bancal', 'Calvario', 'Malhacan', 'Pandayan', 'Saluysoy'],
  },
  {
    province: 'Metro Manila',
    city: 'Valenzuela',
    isServiceable: true,
    barangays: ['Gen. T. de Leon', 'Karuhatan', 'Malinta', 'Marulas', 'Paso de Blas'],
  },
  {
    province: 'Laguna',
    city: 'Santa Rosa',
    isServiceable: true,
    barangays: ['Balibago', 'Dila', 'Labas', 'Macabling', 'Tagapo'],
  },
  {
    province: 'Quezon',
    city: 'Infanta',
    isServiceable: false,
    barangays: ['Comon', 'Dinahican', 'Poblacion 1'],
  },
];

/** A locality as the server sends it. */
export interface LocalityRecord {
  id: string;
  /** The barangay. */
  locality: string;
  city: string;
  province: string;
  is_deleted: string;
  is_serviceable: string;
}

/** The localities that the server knew when this version was made. */
export const localities: readonly LocalityRecord[] = cities.flatMap(
  ({ province, city, isServiceable, barangays }, place) =>
    barangays.map((locality, index) => ({
      id: String(place * 100 + index + 1),
      locality,
      city,
      province,
      is_deleted: '0',
      is_serviceable: isServiceable ? '1' : '0',
    })),
);
