import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import type { VoucherSource } from '@/contract/promotions';
import type { CouponFilter } from '@/contract/records/coupon';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { ProductRecord } from '@/contract/records/product';

export interface VouchersProps {
  /** On a screen for which the vouchers are worked out by products. */
  products?: readonly ProductRecord[];
  screenName?: string;
  source?: (typeof VoucherSource)[keyof typeof VoucherSource];
  /** The chosen products, each with its `quantity`. */
  selectedProducts?: readonly ProductRecord[];
  merchant?: MerchantRecord;
  isEServiceHome?: boolean;
  subHeaderStyles?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  voucherBgColor?: ColorValue;
  /** Reports the carousel also where this is off by default. */
  showEvent?: boolean;
  /** Begins the test ids. */
  vouchersId?: string;
  isMoreSuperDeals?: boolean;
  /** Stands among the suppliers or on a supplier's home, with a header over each group. */
  isBonveraVoucher?: boolean;
  /** Shows only the missions of one e-service. */
  eserviceSubSource?: string;
  /** Rows of the carousel. */
  rowsRequired?: number;
  /** What shows through the notches of the cards. */
  cornerBgColor?: ColorValue;
  /** Which coupons are asked for: none without it. */
  hasListCouponsParams?: CouponFilter;
  showSectionHeader?: boolean;
  /** Is told once there is something to show. */
  setHasVouchers?: (hasVouchers: boolean) => void;
}

/** The vouchers and missions that matter on a screen. Draws nothing while there are none. */
export const Vouchers = (_: VouchersProps) => null;
