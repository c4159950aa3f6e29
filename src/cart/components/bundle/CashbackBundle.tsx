import type { StyleProp, TextStyle } from 'react-native';
import type { ProductRecord } from '@/contract/records/product';

export interface CashbackBundleProps {
  /** The products of the bundle. */
  discoveryProducts?: readonly ProductRecord[];
  /** Its key in the cart: without one it can't be taken out. */
  bundleItemId?: string;
  /** The product with which it came. */
  discoverySkuItem?: ProductRecord;
  currentScreen?: string;
  removeable?: boolean;
  /** With a header and its terms, not a title beside the button. */
  showHeader?: boolean;
  showCashbackAmount?: boolean;
  totalPriceStyles?: StyleProp<TextStyle>;
  onAfterRemove?: () => void;
}

/** Products that give money back when they are bought together. */
export const CashbackBundle = (_: CashbackBundleProps) => null;
