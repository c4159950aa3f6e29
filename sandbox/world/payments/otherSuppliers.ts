import type { SupplierRecord } from '@/contract/records/supplier';
import { slug } from '../catalog/slug';

/** A supplier who isn't in the app's catalog. The store pays by scanning or typing the supplier's code. */
const supplier = (merchant_name: string, rank: number, more: Partial<SupplierRecord> = {}): SupplierRecord => ({
  merchant_name,
  display_name: merchant_name,
  is_enabled: true,
  rank,
  image: `/pictures/suppliers/${slug(merchant_name)}.svg`,
  ...more,
});

const dagat = supplier('Dagat Grocers', 1);
const mirasol = supplier('Mirasol Wholesale', 2);
const bodega = supplier('Bodega Central', 3);
const bituin = supplier('Bituin Mart', 4);

/** Suppliers in the whole country. One is also near the store, one is closed, and one has no name to show. */
export const otherSuppliers = [
  bodega,
  { ...mirasol, display_name: 'Mirasol Wholesale and General Merchandise' },
  dagat,
  supplier('Tindahan Depot', 5, { display_name: '' }),
  bituin,
  supplier('Sarado Trading', 6, { is_enabled: false }),
  supplier('Mabagal Supply', 7),
];

export const nearSuppliers = [
  dagat,
  supplier('Suki Public Market Cooperative', 2),
  supplier('Aling Precy Rice and Feeds', 3, { image: '' }),
  supplier('Palengke ni Mang Ador', 4, { is_enabled: false }),
];

/** The suppliers whom most stores use. */
export const popularSuppliers = [dagat, mirasol, bodega, bituin];
