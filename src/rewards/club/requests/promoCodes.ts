import type { PromoRedeemed } from '@/contract/records/club';
import { answered } from '@/services/requests/requestFailure';
import { runOperation } from '@/services/requests/runOperation';

export const STORE_EXTERNAL_PROMO_STATUS = `
  query getStoreExternalPromoStatus {
    response: get_store_external_promo_status { isReached: is_reached remainingLimit: remaining_limit }
  }
`;

export const REDEEM_EXTERNAL_VOUCHER = `
  mutation redeemExternalVoucher($promo_code: String!) {
    redeem_external_voucher(promo_code: $promo_code) {
      promo_code amount_disbursed code store_id status redeemed_at transaction_id
      payload { name title start_at end_at thumbnail_url amount_disbursed }
    }
  }
`;

/** Redeems a customer's promo code, and the store gets a voucher for it. The service accepts each code only once. */
export const redeemExternalVoucher = async (promo_code: string) => {
  const { redeem_external_voucher } = await runOperation<{ redeem_external_voucher: PromoRedeemed }>({
    query: REDEEM_EXTERNAL_VOUCHER,
    location: 'REDEEM_EXTERNAL_VOUCHER',
    variables: { promo_code },
  });
  return answered(redeem_external_voucher);
};
