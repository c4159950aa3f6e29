import type { ProductRecord } from '@/contract/records/product';

/** The name of a product on small cards and in events. */
export const getProductName = ({ trade_name, variant_name, display_name }: Partial<ProductRecord>) =>
  [trade_name, variant_name, display_name].map((name) => name?.trim()).find(Boolean) ?? '';

/** Removes the size from the end of a name. Small cards show the size separately, because long names are cut off. */
export const withoutSize = (name: string, size = '') =>
  size && name.endsWith(` ${size}`) ? name.slice(0, -size.length).trimEnd() : name;
