/**
 * With this option, a screen uses dates again that another screen has loaded less than a minute ago. So the app usually
 * loads the dates only once during a checkout.
 */
export const recentDates = { maxAge: 60_000 };

export const GET_DELIVERY_DATE = `
  query getDeliveryDate($merchant_id: ID!) {
    response: get_delivery_dates(merchant_id: $merchant_id) { date day status with_existing_order }
  }
`;
