/** The ways to pay a supplier. Each has its fee, and the smallest and the largest sum that can be paid in this way. */
export const GET_PAYMENT_METHODS = `
  query GET_PAYMENT_METHODS($merchantID: String!, $amount: Float!) {
    response: get_payment_methods(merchant_id: $merchantID, amount: $amount) {
      id provider_source_id promo_id fee { type value } min max
    }
  }
`;

export const GET_MINI_COUPONLIST = `
  query listCoupons($filters: String) {
    list_adapter_coupons(filters: $filters) { coupons { code promotion_id } }
  }
`;

/** Starts a payment by card, and creates a draft of the order. */
export const INITIATE_PAYMENT_SESSION = `
  mutation INITIATE_PAYMENT_SESSION(
    $merchantID: String!, $amount: Float!, $merchantProfileID: Int!, $items: [NewOrderItem]!
  ) {
    response: initiate_payment_session(
      merchant_id: $merchantID, amount: $amount, merchant_profile_id: $merchantProfileID, items: $items
    ) {
      payment_order_id payment_session_id payment_method order_id payment_id
    }
  }
`;
