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
  /** The number that the owner reads. It is empty until the supplier has accepted the parcel. */
  reference_id: string;
  /** The order's id, with "-2" added for the second parcel. `reference_id` gets this number later. */
  number: string;
  merchant_id: string;
  status: OrderStatusKey;
  items: ParcelItem[];
  payment: ParcelPayment;
  /** The ids of the deals that were used for this parcel. */
  deals: string[];
}

export interface Order extends OrderRecord {
  id: string;
  /**
   * The app's own reference. If the app sends the same reference again, it gets this order, and no second order is
   * placed.
   */
  reference: string;
  placedAt: number;
  /** Only for an order by card: the payment that the card's bank has to accept. */
  cardPaymentId?: string;
  parcels: Parcel[];
}

/** What the store orders from one supplier. */
interface ParcelRequest extends Paying {
  merchantId: string;
  /** `amount` is the price that the owner has confirmed. If it is missing, the current price counts. */
  lines: { id: string; quantity: number; amount?: number }[];
  /** Such as "2027-01-05". */
  deliverOn: string;
  /** True if the supplier delivers this order together with an earlier one. */
  comesAlong?: boolean;
  priorityFee?: number;
  bundle?: CashbackBundle;
  /**
   * `savings` are the pesos that promotions take off the goods. `deals` are the ids of the deals that the owner has
   * chosen.
   */
  savings?: number;
  deals?: string[];
  /** The coins that the store gets when the parcel is delivered. */
  coins?: number;
}

export interface OrderRequest {
  reference: string;
  parcels: ParcelRequest[];
  placedAt?: number;
  /** Only for an order by card: the id that the order got before the owner entered the card. */
  id?: string;
  cardPaymentId?: string;
}

/**
 * The coins for a bundle. The app proposes each bundle for a certain product. The store gets the coins only if the
 * order also has this product.
 */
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
 * Makes an order with the prices of the moment when it is placed. Doesn't save the order, and doesn't change the stock
 * or the store's balance.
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
