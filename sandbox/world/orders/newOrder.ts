import { ORDER_STATUSES, type OrderStatusKey } from '@/contract/orders';
import { PAYMENT_METHODS } from '@/contract/payments';
import type {
  CashbackBundle,
  OrderMeta,
  OrderRecord,
  ParcelItem,
  ParcelPayment,
  ParcelRecord,
} from '@/contract/records/order';
import { notPaid, Refusal } from '../../service';
import { deliveryFee, lineAmount } from '../catalog/prices';
import { packOf } from '../catalog/products';
import { supplierFor } from '../catalog/supplierTerms';
import { money, sum, toCentavo } from '../money';
import type { Store } from '../store';
import { localTime } from '../time';
import type { World } from '../world';
import { type Paying, parcelPayment } from './parcelPayment';

export interface Parcel extends ParcelRecord {
  id: string;
  /** The number that the owner sees. It is empty until the parcel is approved. Then it is the same as `number`. */
  reference_id: string;
  /** The order's id. For the second parcel and all after it, a number is added. */
  number: string;
  merchant_id: string;
  status: OrderStatusKey;
  items: ParcelItem[];
  payment: ParcelPayment;
  /** The ids of the promotions that the store has used up with this parcel. */
  deals: string[];
}

export interface Order extends OrderRecord {
  id: string;
  /** The app's own reference for the purchase. If it comes again, no second order is placed. */
  reference: string;
  placedAt: number;
  /** Only for an order by card. The bank decides about this payment. */
  cardPaymentId?: string;
  parcels: Parcel[];
}

/** The part of an order that goes to one supplier. */
interface ParcelRequest extends Paying {
  merchantId: string;
  /** Each line has the agreed amount, if it isn't the current one. */
  lines: { id: string; quantity: number; amount?: number }[];
  /** As "2027-01-05". */
  deliverOn: string;
  /** The store has an open order with which this one is delivered. */
  comesAlong?: boolean;
  priorityFee?: number;
  bundle?: CashbackBundle;
  /** The pesos that deals and cart rules take off the goods, and the ids of the deals. */
  savings?: number;
  deals?: string[];
  /** Coins that come with the delivery. */
  coins?: number;
}

export interface OrderRequest {
  reference: string;
  parcels: ParcelRequest[];
  placedAt?: number;
  /** The id of the draft that becomes this order. */
  id?: string;
  cardPaymentId?: string;
}

/** Coins for a bundle. The order must also have the product with which the bundle was offered. */
export const bundleCashback = 40;

const newParcel = (world: World, store: Store, request: ParcelRequest, placedAt: number): Omit<Parcel, 'number'> => {
  const { merchantId, lines, deliverOn } = request;
  const merchant = supplierFor(world, store, merchantId);
  if (!merchant) throw notPaid('Wala na ang supplier na ito.', 'This supplier is gone.');
  const items = lines.map(({ id, quantity, amount }) => {
    const pack = packOf(world, id);
    if (pack?.merchant_id !== merchantId) throw new Refusal(`${merchant.name} doesn't sell the product ${id}.`);
    const value = money(amount ?? lineAmount(world, pack, quantity, placedAt));
    return { product_id: id, name: pack.display_name, quantity, amount: { value } };
  });
  const goods = sum(items.map(({ amount }) => Number(amount.value)));
  const { savings = 0, deals = [], coins = 0, bundle } = request;
  const { payment, paid, cashback } = parcelPayment(toCentavo(goods - savings), request);
  const meta: OrderMeta = {
    merchantName: merchant.name,
    points_to_use: payment.method === PAYMENT_METHODS.TOKARA ? paid : 0,
    credits_to_use: payment.method === PAYMENT_METHODS.LEDRA ? paid : 0,
    total_order_cart_promo_discount: savings,
    rebate: sum([coins, cashback]),
    ...(bundle && { ows_cashback_bundles: [bundle] }),
  };
  return {
    id: world.newId(),
    reference_id: '',
    merchant_id: merchantId,
    status: ORDER_STATUSES.PENDING,
    status_reason: '',
    status_description: '',
    reject_reason: '',
    requested_delivery_date: deliverOn,
    delivery_date: deliverOn,
    cancellation_date: '',
    delivery_charges: deliveryFee(merchant, goods, request.comesAlong),
    priority_fee: request.priorityFee ?? 0,
    total: goods,
    created_at: localTime(placedAt),
    updated_at: localTime(placedAt),
    meta: JSON.stringify(meta),
    items,
    payment,
    deals,
  };
};

export const parcelMeta = ({ meta }: Pick<Parcel, 'meta'>): OrderMeta => JSON.parse(meta || '{}');

/**
 * Makes an order with the prices and fees of the moment at which it is placed. The caller takes the goods and the
 * money, and adds the order to `ordersOf`.
 */
export const newOrder = (world: World, store: Store, request: OrderRequest): Order => {
  const { reference, parcels, placedAt = world.now(), id = world.newId(), cardPaymentId } = request;
  const made = parcels.map(
    (parcel, index): Parcel => ({
      ...newParcel(world, store, parcel, placedAt),
      number: index ? `${id}-${index + 1}` : id,
    }),
  );
  const metas = made.map(parcelMeta);
  const total = (field: 'points_to_use' | 'credits_to_use' | 'total_order_cart_promo_discount' | 'rebate') =>
    sum(metas.map((meta) => Number(meta[field] ?? 0)));
  const meta: OrderMeta = {
    reference,
    merchantName: metas.map(({ merchantName }) => merchantName).join(', '),
    points_to_use: total('points_to_use'),
    credits_to_use: total('credits_to_use'),
    total_order_cart_promo_discount: total('total_order_cart_promo_discount'),
    rebate: total('rebate'),
    ows_cashback_bundles: metas.flatMap(({ ows_cashback_bundles = [] }) => ows_cashback_bundles),
  };
  return {
    id,
    reference,
    placedAt,
    cardPaymentId,
    meta: JSON.stringify(meta),
    status: ORDER_STATUSES.PENDING,
    created_at: localTime(placedAt),
    requested_delivery_date: made[0]?.requested_delivery_date ?? '',
    isAnswered: false,
    isPositive: false,
    parcels: made,
  };
};
