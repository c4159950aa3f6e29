import type { PromotionRecord } from '@/contract/records/voucher';
import { dispatch } from '@/core/state/store';
import { processVouchers, vouchersOf } from '@/goods/rules/deals/processing/processVouchers';
import { updateVouchersState } from '@/goods/state/vouchersSlice';

interface Promotions {
  /** All fetched promotions. An empty list removes the earlier ones. */
  promotions: readonly PromotionRecord[];
}

/** Stores the promotions, and the vouchers that are made from them. */
export const dispatchVouchers = ({ promotions }: Promotions) => {
  const lists = processVouchers(vouchersOf(promotions));
  dispatch(
    updateVouchersState({
      promotions,
      allVouchers: lists.vouchers ?? [],
      skuVouchers: lists.skus ?? [],
      skuAndTocVouchers: lists.skuTOCs ?? [],
      crpVouchers: lists.crps ?? [],
      tocCheckoutVouchers: lists.tocCheckouts ?? [],
      paymentOptionsVouchers: lists.paymentOptions ?? [],
      outboundPaymentOptionsVouchers: lists.outboundPaymentOptionsVouchers ?? [],
      isDoneFetching: true,
      vouchersLoading: false,
    }),
  );
};

const dispatcher = { dispatchVouchers };
export const useAsyncDispatchVouchers = (_: { isGetRecommendations?: boolean } = {}) => dispatcher;
