/** The way from the cart to the choice of the day asks for the days once, unless the owner takes longer than this. */
export const recentDates = { maxAge: 60_000 };

export const GET_DELIVERY_DATE = `
  query getDeliveryDate($merchant_id: ID!) {
    response: get_delivery_dates(merchant_id: $merchant_id) { date day status with_existing_order }
  }
`;
