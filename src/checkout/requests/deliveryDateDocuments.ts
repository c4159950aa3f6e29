/** With this option, a screen reuses dates that another screen loaded less than a minute ago. */
export const recentDates = { maxAge: 60_000 };

export const GET_DELIVERY_DATE = `
  query getDeliveryDate($merchant_id: ID!) {
    response: get_delivery_dates(merchant_id: $merchant_id) { date day status with_existing_order }
  }
`;
