import type { PromotionRecord } from '@/contract/records/voucher';
import { read } from '@/core/state/store';
import { GET_PROMO_DETAILS } from '@/goods/requests/productDocuments';
import { vouchersSlice } from '@/goods/state/vouchersSlice';
import { runOperation } from '@/services/requests/runOperation';
import { dispatchVouchers } from './useAsyncDispatchVouchers';

/** Loads one promotion, and stores it in place of its old version. All other promotions stay as they are. */
export const loadPromotion = async (id: string) => {
  const { get_lumo_promotion: promotion } = await runOperation<{ get_lumo_promotion?: PromotionRecord | null }>({
    query: GET_PROMO_DETAILS,
    variables: { id },
    location: 'GET_PROMO_DETAILS',
  });
  if (!promotion) return;
  const others = (read(vouchersSlice.selectors.promotions) ?? []).filter((one) => String(one.id) !== id);
  dispatchVouchers({ promotions: [...others, promotion] });
};
