import type { ProductRecord } from '@/contract/records/product';

export interface DiscoveryItemSkuProps {
  visible?: boolean;
  screenName?: string;
  /** What is offered with the product. */
  discoveryProducts?: readonly ProductRecord[];
  /** The product that was just added. */
  product?: ProductRecord;
  onClose?: () => void;
}

/** Offers, after a product was added, what gives money back when it is bought with it. */
export const DiscoveryItemSku = (_: DiscoveryItemSkuProps) => null;
