import { PAYMENT_METHODS } from '@/contract/payments';
import type { NewOrderPayment } from '@/contract/records/order';
import { notPaid } from '../../service';
import { isPartnerEdition } from '../../settings';
import { smallestOrder, supplierFor } from '../catalog/supplierTerms';
import { hasFeature } from '../flags';
import { inPesos, sum, toCentavo } from '../money';
import type { Store } from '../store';
import type { World } from '../world';
import { isOpenOn, priorityFeeOn } from './deliveryDates';
import { type Order, type Parcel, parcelMeta } from './newOrder';
import { openParcels } from './orders';

/** Refuses a parcel if the supplier doesn't deliver on the requested day, or if the goods cost too little. */
export const checkParcel = (
  world: World,
  store: Store,
  { merchant_id, total, requested_delivery_date: date = '' }: Parcel,
) => {
  const supplier = supplierFor(world, store, merchant_id);
  if (!supplier) return;
  if (!isOpenOn(world, store, merchant_id, date)) {
    throw notPaid(
      `Hindi na nagde-deliver ang ${supplier.name} sa araw na iyon. Pumili ng ibang petsa.`,
      `${supplier.name} no longer delivers on that day. Please choose another date.`,
    );
  }
  const missing = toCentavo(smallestOrder(supplier) - Number(total));
  if (missing > 0 && !openParcels(world, store, merchant_id).length) {
    throw notPaid(
      `${supplier.name}: kulang pa ng ${inPesos(missing)} para maka-order`,
      `${supplier.name}: add ${inPesos(missing)} to order`,
    );
  }
};

/** Refuses an unknown way to pay. Also refuses a payment with coins or credit that is higher than the price. */
export const checkPayment = ({ parcels }: Order, { merchant_id, method, amount }: NewOrderPayment) => {
  if (!(amount >= 0) || !Object.values(PAYMENT_METHODS).includes(method)) {
    throw notPaid('Pumili ng ibang paraan ng pagbayad.', 'Please choose another way to pay.');
  }
  const parcel = parcels.find((one) => one.merchant_id === merchant_id);
  const due = parcel ? toCentavo(Number(parcel.total) - Number(parcelMeta(parcel).total_order_cart_promo_discount)) : 0;
  const isPart = method === PAYMENT_METHODS.TOKARA || method === PAYMENT_METHODS.LEDRA;
  if (isPart && toCentavo(amount) > due) {
    throw notPaid('Mas malaki ang bayad kaysa sa order.', 'This is more than the order comes to.');
  }
};

/**
 * Refuses an order if its total isn't the one that the owner has seen. This happens if a promotion has just ended, for
 * example.
 */
export const checkTotal = ({ parcels }: Order, confirmed?: number) => {
  const total = sum(
    parcels.flatMap((parcel) => [
      Number(parcel.total),
      -Number(parcelMeta(parcel).total_order_cart_promo_discount),
      -Number(parcel.payment.discount?.amount ?? 0),
      Number(parcel.delivery_charges),
      Number(parcel.priority_fee),
    ]),
  );
  // The app may round the prices of the lines in another way, so a difference of a few centavos is allowed.
  if (confirmed === undefined || Math.abs(total - confirmed) <= 0.05) return;
  throw notPaid(
    `${inPesos(total)} na ang order. Tingnan ulit bago umorder.`,
    `The order now comes to ${inPesos(total)}. Please look at it again.`,
  );
};

export const checkPriorityFee = (world: World, store: Store, { parcels }: Order, confirmed: number) => {
  const [first] = parcels;
  // True if the app doesn't know the fee for an early delivery. It then sends 0.
  const knowsNone = hasFeature(world, store, 'SIMPLIFY_ORDERING') || isPartnerEdition(world);
  const hasNone = parcels.length > 1 || (!confirmed && knowsNone);
  const fee =
    hasNone || !first ? 0 : priorityFeeOn(world, store, first.merchant_id, `${first.requested_delivery_date}`);
  if (toCentavo(confirmed) !== fee) {
    throw notPaid(
      `${inPesos(fee)} na ang dagdag para sa araw na iyon. Piliin ulit ang petsa.`,
      `The extra fee for that day is now ${inPesos(fee)}. Please choose the date again.`,
    );
  }
};
