import type { ProductRecord } from '@/contract/records/product';

export interface HeroMissionInfoProps {
  merchantId?: string;
  /** What is about to go into the cart, each with its `quantity`. */
  selectedProducts?: readonly ProductRecord[] | Readonly<Record<string, ProductRecord>>;
  screenName?: string;
}

/** How far the cart is from the best voucher on its total. */
export const HeroMissionInfo = (_: HeroMissionInfoProps) => null;
