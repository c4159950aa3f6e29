import type { PromoVoucher } from '@/contract/records/club';
import { runOperation } from '@/services/requests/runOperation';

export const GET_VOUCHER = `
  query getVoucher($code: String!) {
    get_voucher(code: $code) {
      id
      promo_code
      promo { id name merchant code title product_quantity thumbnail_url start_at end_at type status }
      code
      store_id
      status
      redeemed_at
      payload { name title start_at end_at thumbnail_url amount_disbursed }
      amount_disbursed
    }
  }
`;

/** Looks up a promo code. `PROMO_CODE_REFUSALS` lists the known reasons for a refusal. */
export const getVoucher = async (code: string) => {
  const { get_voucher } = await runOperation<{ get_voucher?: PromoVoucher | null }>({
    query: GET_VOUCHER,
    variables: { code },
    location: 'GET_VOUCHER',
  });
  return get_voucher ?? undefined;
};
