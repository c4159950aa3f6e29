/**
 * Allows dates that another screen has loaded less than a minute ago. So the app usually loads them only once between
 * the cart and the choice of a date.
 */
export const recentDates = { maxAge: 60_000 };

export const GET_DELIVERY_DATE = `
  query getDeliveryDate($merchant_id: ID!) {
    response: get_delivery_dates(merchant_id: $merchant_id) { date day status with_existing_order }
  }
`;
