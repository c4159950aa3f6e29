import type { ProductRecord } from '@/contract/records/product';

export interface QuantityAddMinusProps {
  onMinusQuantity?: () => void;
  onAddQuantity?: () => void;
  /** A typed quantity. */
  changeQuantity?: (quantity: number) => void;
  quantity?: number;
  /** The quantity can't go below it. */
  limit?: number;
  /** The quantity can't go above it, typed or not. */
  maxLimit?: number;
  /** Out of stock. */
  isDisable?: boolean;
  productInfo?: ProductRecord;
  minusButtonId?: string;
  plusButtonId?: string;
  onBlur?: (text: string) => void;
}

/** Sets the quantity of one product, by steps or typed. */
export const QuantityAddMinus = (_: QuantityAddMinusProps) => null;
