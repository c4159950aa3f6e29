import type { ProductRecord } from '@/contract/records/product';

/** The name under which small cards and events know a product. */
export const getProductName = ({ trade_name, variant_name, display_name }: Partial<ProductRecord>) =>
  trade_name || variant_name || display_name || '';
