import type { ProductRecord } from '@/contract/records/product';

/** The name under which small cards and events know a product. */
export const getProductName = ({ trade_name, variant_name, display_name }: Partial<ProductRecord>) =>
  trade_name || variant_name || display_name || '';

/** A name whose last number and its unit stay on one line: "Noodles 55 g". */
export const withWholeSize = (name = '') => name.replace(/(\d) (?=\S+$)/, '$1\u00a0');

/** Many names end with the size, which would be cut off a long one: where room is short, it stands below. */
export const withoutSize = (name: string, size = '') =>
  size && name.endsWith(` ${size}`) ? name.slice(0, -size.length).trimEnd() : name;
