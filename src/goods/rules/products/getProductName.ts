import type { ProductRecord } from '@/contract/records/product';

/** The name under which small cards and events know a product. */
export const getProductName = ({ trade_name, variant_name, display_name }: Partial<ProductRecord>) =>
  [trade_name, variant_name, display_name].map((name) => name?.trim()).find(Boolean) ?? '';

/** Many names end with the size, which would be cut off a long one: where room is short, it stands by itself. */
export const withoutSize = (name: string, size = '') =>
  size && name.endsWith(` ${size}`) ? name.slice(0, -size.length).trimEnd() : name;
