export const GET_DELIVERY_DATE = `
  query getDeliveryDate($merchant_id: ID!) {
    response: get_delivery_dates(merchant_id: $merchant_id) { date day status with_existing_order }
  }
`;

/** When an order that is confirmed on that day would be billed. */
export const GET_EXPECTED_BILLING_DATE = `
  query getExpectedBillingDate($expected_confirmation_date: String!) {
    response: get_expected_billing_date(expected_confirmation_date: $expected_confirmation_date) {
      service_name display_name interest_type credit_interest billing_waiting_period expected_billing_date status
    }
  }
`;
