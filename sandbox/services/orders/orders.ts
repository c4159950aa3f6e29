import { AVAILABLE } from '@/contract/orders';
import { pageAfter } from '../../paging';
import { type Call, Refusal, type Service } from '../../service';
import { merchantOf } from '../../world/catalog/merchants';
import { settleCardOrders } from '../../world/orders/cardOrders';
import { deliveryDaysOf, isOpenOn } from '../../world/orders/deliveryDates';
import type { Order } from '../../world/orders/newOrder';
import { ordersOf } from '../../world/orders/orders';
import { type OrderWish, placeOrder } from '../../world/orders/placeOrder';
import { longDate } from '../../world/time';

const schema = `
  type Amount { value: String }
  type ParcelItem {
    product_id: String bundle_id: String quantity: Int amount: Amount name: String meta: String
    bundle_items: [ParcelItem]
  }
  type Charge { type: String value: Float amount: Float adjusted_amount: Float }
  type ParcelPayment { method: String amount: Float adjusted_amount: Float fee: Charge discount: Charge }
  type Parcel {
    id: String reference_id: String merchant_id: String status: String requested_delivery_date: String
    delivery_date: String reject_reason: String status_reason: String status_description: String
    delivery_charges: Float cancellation_date: String priority_fee: Float total: Float created_at: String
    updated_at: String meta: String payment: ParcelPayment items: [ParcelItem]
  }
  type MergedOrder { merchant_id: String reference_id: String }
  type Order {
    id: String store_id: String meta: String status: String requested_delivery_date: String created_at: String
    is_answered: Boolean is_positive: Boolean merge_with: [MergedOrder] parcels: [Parcel]
  }
  type OrderPage { collection: [Order] cursor: String }
  type DeliveryDate { date: String day: String status: String with_existing_order: Boolean }
  input AmountInput { value: Float }
  input CashbackInput { rebate_value: Float }
  input NewOrderItem {
    merchant_id: String! product_id: String! quantity: Int! amount: AmountInput name: String
    cashback_bundle: CashbackInput
  }
  input RequestedDeliveryDate { merchant_id: String! delivery_date: String! }
  input PaymentInput {
    merchant_id: String! amount: Float method: String merchant_profile_id: Int credit_service_option_id: String
    payment_id: String payment_order_id: String provider_source_id: String payment_request_id: String
  }
  input PromotionInput { merchant_id: String! promotion_ids: [String] mp_promotion_ids: [String] }
  extend type Query {
    orders(first: Int, after: String): OrderPage
    order(id: String, reference_id: String): Order
    get_delivery_dates(merchant_id: ID!): [DeliveryDate]
  }
  extend type Mutation {
    order_create(
      items: [NewOrderItem]! requested_delivery_date: String meta: String
      requested_delivery_dates: [RequestedDeliveryDate] payments: [PaymentInput] promotions: [PromotionInput]
      order_id: String priority_fee: Float
    ): Order
  }
`;

const weekday = (moment: number) =>
  new Date(moment).toLocaleDateString('en', { weekday: 'long', timeZone: 'Asia/Manila' });
/** "Dec 24, 2026" in place of "December 24, 2026", for the list of delivery days. */
const shortDate = (moment: number) => longDate(moment).replace(/^(...)\w*/, '$1');

const answer = ({ isAnswered, isPositive, ...order }: Order) => ({
  ...order,
  is_answered: isAnswered,
  is_positive: isPositive,
});

interface Lookup {
  id?: string;
  /** The supplier's number of one of the parcels. */
  reference_id?: string;
}

export default {
  schema,
  graphql: {
    orders: ({ first = 20, after }: { first?: number; after?: string }, { world, store }: Call) => {
      settleCardOrders(world, store);
      const { collection, cursor } = pageAfter(ordersOf(world, store), first, after);
      return { collection: collection.map(answer), cursor };
    },
    order: ({ id, reference_id }: Lookup, { world, store }: Call) => {
      settleCardOrders(world, store);
      const found = ordersOf(world, store).find((order) =>
        id ? order.id === id : reference_id && order.parcels.some((parcel) => parcel.reference_id === reference_id),
      );
      return found ? answer(found) : null;
    },
    get_delivery_dates: ({ merchant_id }: { merchant_id: string }, { world, store }: Call) => {
      if (!merchantOf(merchant_id)) throw new Refusal(['Wala na ang supplier na ito.', 'This supplier is gone.']);
      return deliveryDaysOf(world, store, merchant_id).map(({ moment, date, comesAlong }) => ({
        date: shortDate(moment),
        day: weekday(moment),
        status: isOpenOn(world, store, merchant_id, date) ? AVAILABLE : 'FULL',
        with_existing_order: comesAlong,
      }));
    },
    order_create: (wish: OrderWish, { world, store }: Call) => {
      const { order, mergedWith } = placeOrder(world, store, wish);
      return { ...answer(order), store_id: store.storeId, merge_with: mergedWith };
    },
  },
} satisfies Service;
