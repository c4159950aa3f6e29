import type { CouponSet } from '@/contract/records/club';
import { runOperation } from '@/services/requests/runOperation';

export const LIST_COUPON_SET = `
  query listCouponSet($type: CouponSetType!) {
    list_coupon_set(type: $type) {
      id name type
      coupons {
        id code name title subtitle suki_title suki_subtitle start_at end_at discount rebate_amount max_to_reward
        max_to_redeem thumbnail type status category_id product_id product_type partner
      }
      start_at end_at created_at updated_at
    }
  }
`;

export const GENERATE_REFERRAL_CODE = `
  mutation generateReferralCode($coupon_set_id: String!) {
    generate_referral_code(coupon_set_id: $coupon_set_id) {
      id referral_code status coupon_set_id store_id platform brand validity_period start_at end_at created_at updated_at
    }
  }
`;

/** Returns the packages of coupons that the store can offer to new customers. */
export const getCouponPackages = async () => {
  const { list_coupon_set } = await runOperation<{ list_coupon_set?: CouponSet[] | null }>({
    query: LIST_COUPON_SET,
    location: 'LIST_COUPON_SET',
    variables: { type: 'STORE' },
  });
  return list_coupon_set ?? [];
};

/**
 * Returns the code with which an invited customer gets the coupons of a package. The invitation also works if the code
 * is empty.
 */
export const getReferralCode = async (coupon_set_id: string) => {
  const { generate_referral_code } = await runOperation<{ generate_referral_code: { referral_code?: string } }>({
    query: GENERATE_REFERRAL_CODE,
    location: 'GENERATE_REFERRAL_CODE',
    variables: { coupon_set_id },
  });
  return generate_referral_code?.referral_code ?? '';
};
