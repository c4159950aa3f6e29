import type { ProductRecord } from '@/contract/records/product';
import type { PromotionRecord, VoucherRecord } from '@/contract/records/voucher';
import { stateSlice } from '@/core/state/stateSlice';

type Vouchers = readonly VoucherRecord[];

interface VouchersState {
  /** Despite its name, this list contains products: those with a promotion, and new ones. */
  vouchers: readonly ProductRecord[];
  vouchersLoading: boolean;
  crpVouchers: Vouchers;
  skuAndTocVouchers: Vouchers;
  skuVouchers: Vouchers;
  tocCheckoutVouchers: Vouchers;
  /** The checkout voucher that the app offers to the owner now, with its timer. */
  activeTOCCheckoutVoucher: VoucherRecord | null;
  isDoneFetching: boolean;
  paymentOptionsVouchers: Vouchers;
  outboundPaymentOptionsVouchers: Vouchers;
  allVouchers: Vouchers | undefined;
  /** The promotions from the server. The app makes all lists of vouchers from them. */
  promotions: readonly PromotionRecord[] | undefined;
}

const initialState: VouchersState = {
  vouchers: [],
  vouchersLoading: true,
  crpVouchers: [],
  skuAndTocVouchers: [],
  skuVouchers: [],
  tocCheckoutVouchers: [],
  activeTOCCheckoutVoucher: null,
  isDoneFetching: false,
  paymentOptionsVouchers: [],
  outboundPaymentOptionsVouchers: [],
  allVouchers: undefined,
  promotions: undefined,
};

export const vouchersSlice = stateSlice('vouchersReducer', initialState, (merge) => ({ updateVouchersState: merge }));

export const { updateVouchersState } = vouchersSlice.actions;
