import { getDeepCopyOfObject } from '@/core/values/json';

export interface LocalityEntry {
  id: string;
  barangay_value: string;
  is_serviceable: string;
  [field: string]: unknown;
}

/** All places by name. Each province has its cities, and each city has its barangays. */
export type LocalityTree = Readonly<
  Record<string, { readonly cities: Readonly<Record<string, { readonly barangays: readonly LocalityEntry[] }>> }>
>;

type Barangays = LocalityEntry[];
type GrowingTree = Record<string, { cities: Record<string, { barangays: Barangays }> }>;

/**
 * A copy of the tree with these localities added. If a locality is in the tree already, its new values replace the old
 * ones.
 */
export const normalizeLocalities = (
  localities: readonly (LocalityEntry & { province?: string; city?: string })[] = [],
  tree: LocalityTree = {},
): LocalityTree => {
  const grown = getDeepCopyOfObject(tree) as GrowingTree;
  const places = new Map<Barangays, Map<string, number>>();
  for (const locality of localities) {
    const { province = '', city = '', id } = locality;
    grown[province] ??= { cities: {} };
    grown[province].cities[city] ??= { barangays: [] };
    const { barangays } = grown[province].cities[city];
    const known = places.get(barangays) ?? new Map(barangays.map((entry, place) => [entry.id, place]));
    places.set(barangays, known);
    const place = known.get(id) ?? barangays.length;
    known.set(id, place);
    barangays[place] = { ...barangays[place], ...locality };
  }
  return grown;
};

export const checkIsAreaServiceable = (province: string, city: string, barangay: string, tree: LocalityTree) =>
  tree[province]?.cities?.[city]?.barangays?.some(
    ({ barangay_value, is_serviceable }) => barangay_value === barangay && is_serviceable === '1',
  ) ?? false;
