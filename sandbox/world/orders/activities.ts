import { ACTIVITY_CATEGORY_CAMELCASE_NAMES as kinds } from '@/contract/activities';
import { PAYMENT_METHODS } from '@/contract/payments';
import type { ActivityExtras, ActivityRecord } from '@/contract/records/activity';
import { merchantOf } from '../catalog/merchants';
import { billIdOf, creditUsesOf } from '../credit/credit';
import type { CreditUse } from '../credit/creditUse';
import { money } from '../money';
import type { Store } from '../store';
import { day, localTime } from '../time';
import { type CoinEntry, coinEntriesOf } from '../wallet/coins';
import { perStore, type World } from '../world';
import { type Order, type Parcel, parcelMeta } from './newOrder';
import { ordersOf } from './orders';
import { paidFor } from './runOut';

const lately = [
  { subcategory: 'TELCO', provider_name: 'Huni', product_offering: 'Regular 50', txn_amount: '50.00' },
  { subcategory: 'BILLS', provider_name: 'Liwanag Electric', product_offering: 'Bill', txn_amount: '1240.00' },
  { subcategory: 'TELCO', provider_name: 'Sagap', product_offering: 'Data 99', txn_amount: '99.00' },
  { subcategory: 'BILLS', provider_name: "Neneng's Cable", product_offering: 'Bill', txn_amount: '450.00' },
  { subcategory: 'BILLS', provider_name: 'Bilis "Fiber"', product_offering: 'Bill', txn_amount: '999.00' },
];

/** Repeats the payments of `lately`, one for each earlier day, so that the history has several pages. */
const earlier = Array.from({ length: 20 }, (_, index) => lately[index % lately.length]!);

/** A store's payments and e-service sales, the newest first. `activitiesOf` adds the orders, coins and credit. */
const paymentsOf = perStore((world, store): ActivityRecord[] =>
  (store.orderCount ? [...lately, ...earlier] : []).map((payment, index) => ({
    ...payment,
    id: Number(world.newId()),
    category: kinds.myDUridu,
    app_status: 'SUCCESSFUL',
    user_reference_no: `SL${store.storeId}${index}`,
    txn_date_time_ph: localTime(world.startedAt - (index + 1) * day),
    total_amount_paid: payment.txn_amount,
    payment_method: 'Tokara',
    additional_data: '{}',
  })),
);

/** Adds a payment to the history. To change the entry later, change the returned record. */
export const addActivity = (world: World, store: Store, fields: ActivityRecord) => {
  const activity: ActivityRecord = {
    id: Number(world.newId()),
    category: kinds.myDUridu,
    txn_date_time_ph: localTime(world.now()),
    additional_data: '{}',
    ...fields,
  };
  paymentsOf(world, store).unshift(activity);
  return activity;
};

const ofParcel = (order: Order, parcel: Parcel): ActivityRecord => {
  const { total_order_cart_promo_discount: savings } = parcelMeta(parcel);
  const { method, discount } = parcel.payment;
  const paidBy = (way: string) => money(method === way ? paidFor(parcel) : 0);
  const extras: ActivityExtras = {
    order_id: order.id,
    delivery_charges: money(Number(parcel.delivery_charges) + Number(parcel.priority_fee)),
    points_to_use: paidBy(PAYMENT_METHODS.TOKARA),
    credits_to_use: paidBy(PAYMENT_METHODS.LEDRA),
  };
  return {
    id: Number(parcel.id),
    category: kinds.myOrders,
    app_status: parcel.status,
    product_offering: 'ORDER',
    provider_name: merchantOf(parcel.merchant_id)?.name,
    merchant_order_id: parcel.id,
    user_reference_no: parcel.reference_id || undefined,
    txn_date_time_ph: order.created_at,
    txn_amount: money(Number(parcel.total)),
    total_amount_paid: money(Math.max(0, Number(parcel.total) - Number(savings) - Number(discount?.amount ?? 0))),
    payment_method: method,
    is_answered: order.isAnswered,
    is_positive: order.isPositive,
    additional_data: JSON.stringify(extras),
  };
};

const ofCoins = ({ id, at, amount, group, title, details, ticketId }: CoinEntry): ActivityRecord => ({
  id: Number(id),
  category: kinds.myTokara,
  subcategory: group,
  app_status: 'SUCCESSFUL',
  provider_name: title,
  product_offering: details,
  txn_date_time_ph: localTime(at),
  txn_amount: money(amount),
  total_amount_paid: money(Math.abs(amount)),
  payment_method: 'tokara',
  additional_data: JSON.stringify({ loyalty_point_id: id, ticket_id: ticketId } satisfies ActivityExtras),
});

const ofCredit = (world: World, { id, at, amount, fee, name, reference, parts }: CreditUse): ActivityRecord => ({
  id: Number(id),
  category: kinds.myLedra,
  subcategory: 'CREDIT',
  app_status: 'SUCCESSFUL',
  provider_name: name,
  user_reference_no: reference,
  txn_date_time_ph: localTime(at),
  txn_amount: money(amount),
  total_amount_paid: money(amount + fee),
  payment_method: 'ledra',
  additional_data: JSON.stringify({ bill_id: parts[0] && billIdOf(world, parts[0]), transaction_ids: parts[0]?.id }),
});

/** The whole history of a store, the newest first: payments, orders, coins and credit. */
export const activitiesOf = (world: World, store: Store): ActivityRecord[] =>
  [
    ...paymentsOf(world, store),
    ...ordersOf(world, store).flatMap((order) => order.parcels.map((parcel) => ofParcel(order, parcel))),
    ...coinEntriesOf(world, store).map(ofCoins),
    ...creditUsesOf(world, store).map((use) => ofCredit(world, use)),
  ]
    .map((activity) => ({ account_id: Number(store.accountId), ...activity }))
    .sort((a, b) => String(b.txn_date_time_ph).localeCompare(String(a.txn_date_time_ph)));
