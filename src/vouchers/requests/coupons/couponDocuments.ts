export const GET_LIST_OF_COUPONS = `
  query listCoupons($filters: String) {
    listAdapterCoupons: list_adapter_coupons(filters: $filters) {
      coupons {
        code state campaign description image section validUntil: valid_until rewardType: reward_type flow value details
        maximumDiscount: maximum_discount redirectionLink: redirection_link banner redemptionLimit: redemption_limit
        categories rules rewards rebate_type start_time promotion_id fmcg_meta voucher_code created_at updated_at
        payment_profile_id provider_source_id
      }
    }
  }
`;

export const POST_APPLY_COUPON = `
  mutation applyCoupon($sessionId: String, $couponCodes: [String]!, $cartItems: [CartItem]) {
    apply_adapter_coupon(coupon_codes: $couponCodes, cart_items: $cartItems, session_id: $sessionId) {
      sessionId: session_id
      couponsEffects: coupons_effects {
        effect discount acceptCoupon rejectCoupon rejectCouponReason rebate reward_type
      }
      error
    }
  }
`;
