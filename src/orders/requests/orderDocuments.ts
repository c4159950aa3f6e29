const charge = 'type value amount adjusted_amount';

const order = 'id meta status requested_delivery_date created_at isAnswered: is_answered isPositive: is_positive';

const parcel = `
  id reference_id merchant_id status requested_delivery_date delivery_date reject_reason status_reason
  status_description delivery_charges cancellation_date priority_fee
  payment { method amount adjusted_amount fee { ${charge} } discount { ${charge} } }
`;

export const GET_ORDERS = `
  query getOrders($first: Int, $after: String) {
    response: orders(first: $first, after: $after) {
      collection {
        ${order}
        parcels { ${parcel} meta items { product_id quantity amount { value } name meta } }
      }
      cursor
    }
  }
`;

/** Finds an order by one of its two ids. Unlike `GET_ORDERS`, it also loads the products in each bundle. */
export const GET_ORDER = `
  query getOrder($reference_id: String, $id: String) {
    response: order(id: $id, reference_id: $reference_id) {
      ${order}
      parcels {
        ${parcel}
        meta
        items {
          product_id bundle_id quantity amount { value } name
          bundleProducts: bundle_items { product_id name quantity amount { value } }
        }
      }
    }
  }
`;

export const GET_DELIVERY_DATES = `
  query getDeliveryDates($merchantId: ID!) {
    response: get_delivery_dates(merchant_id: $merchantId) { date day status with_existing_order }
  }
`;

/** The variables are a `NewOrder`, and the answer is a `PlacedOrder`. */
export const CREATE_ORDER = `
  mutation orderCreate(
    $items: [NewOrderItem]!
    $requested_delivery_date: String
    $meta: String
    $requested_delivery_dates: [RequestedDeliveryDate]
    $payments: [PaymentInput]
    $promotions: [PromotionInput]
    $order_id: String
    $priorityFee: Float
  ) {
    response: order_create(
      items: $items
      requested_delivery_date: $requested_delivery_date
      meta: $meta
      requested_delivery_dates: $requested_delivery_dates
      payments: $payments
      promotions: $promotions
      order_id: $order_id
      priority_fee: $priorityFee
    ) {
      id
      merge_with { merchant_id reference_id }
      store_id
      status
      requested_delivery_date
      meta
      parcels {
        parcelId: id
        merchant_id
        status
        meta
        items { productId: product_id quantity meta name amount { value } }
      }
    }
  }
`;

export const GET_CANCELLATION_REASONS = `
  query getCancellationReasons($merchantId: String) {
    response: get_cancellation_reasons(merchant_id: $merchantId) { id message }
  }
`;

/** Cancels one parcel, and returns the parcel. */
export const CANCEL_ORDER = `
  mutation orderCancel($id: String!, $reasonId: String!) {
    response: cancel_parcel(id: $id, reason_id: $reasonId) {
      id merchant_id
      items { product_id quantity meta name }
      created_at updated_at status reject_reason meta total reference_id requested_delivery_date delivery_date
      status_reason status_description delivery_charges cancellation_date
    }
  }
`;
