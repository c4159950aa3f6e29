import type { ProductRecord } from '@/contract/records/product';

/** The name of a product on small cards and in events. */
export const getProductName = ({ trade_name, variant_name, display_name }: Partial<ProductRecord>) =>
  [trade_name, variant_name, display_name].map((name) => name?.trim()).find(Boolean) ?? '';
