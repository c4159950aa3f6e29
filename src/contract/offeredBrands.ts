// The ids in this file come from the server.

/** Brands that the search suggests before the owner types. */
export const hardcodedTrendingItems = [
  { id: 'brand-0', name: 'Sabawan' },
  { id: 'brand-2', name: 'Kapehan' },
  { id: 'brand-3', name: 'Barakita' },
  { id: 'brand-4', name: 'Dagatin' },
  { id: 'brand-5', name: 'Tunara' },
  { id: 'brand-6', name: 'Karnela' },
  { id: 'brand-7', name: 'Gatasa' },
  { id: 'brand-8', name: 'Bakita' },
  { id: 'brand-9', name: 'Krispoy' },
  { id: 'brand-10', name: 'Biskota' },
  { id: 'brand-12', name: 'Putix' },
  { id: 'brand-14', name: 'Linisa' },
  { id: 'brand-15', name: 'Buhokay' },
  { id: 'brand-16', name: 'Ngitiko' },
].map((brand) => ({ ...brand, search_by: 'brand' as const }));

export type TrendingBrand = (typeof hardcodedTrendingItems)[number];

/**
 * The brands from which a new owner chooses what the store sells. Each brand has its best-known families of products.
 */
export const PRODUCT_BRANDS = [
  { label: 'Sabawan', relatedMotherProductIds: ['10000', '10001', '10010', '10011', '10020', '10031'] },
  { label: 'Kapehan', relatedMotherProductIds: ['10201', '10210', '10220', '10231'] },
  { label: 'Pansitin', relatedMotherProductIds: ['10100'] },
  { label: 'Dagatin', relatedMotherProductIds: ['10400'] },
  { label: 'Tunara', relatedMotherProductIds: ['10500'] },
  { label: 'Karnela', relatedMotherProductIds: ['10600'] },
  { label: 'Gatasa', relatedMotherProductIds: ['10700'] },
  { label: 'Bakita', relatedMotherProductIds: ['10800'] },
  { label: 'Krispoy', relatedMotherProductIds: ['10910'] },
  { label: 'Biskota', relatedMotherProductIds: ['11001'] },
  { label: 'Putix', relatedMotherProductIds: ['11200'] },
  { label: 'Bulabok', relatedMotherProductIds: ['11300'] },
  { label: 'Linisa', relatedMotherProductIds: ['11400'] },
  { label: 'Buhokay', relatedMotherProductIds: ['11500'] },
] as const;
