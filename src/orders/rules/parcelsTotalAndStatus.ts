import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import type { OrderRecord, OrderStatusDisplay, ParcelRecord } from '@/contract/records/order';
import { sum } from '@/core/values/numbers';
import { parcelStatus } from './orderStatusDisplay';
import { type ParcelFigures, parcelFigures } from './parcelFigures';
import { isComing, mainParcel } from './shownParcel';

/** The total of an order without its cancelled parcels, and the state of its main parcel. */
export const parcelsTotalAndStatus = (order: OrderRecord) => {
  const { parcels = [] } = order;
  const standing = parcels.filter(({ status }) => !isOrderParcelCancelled(status));
  const counted = standing.length ? standing : parcels;
  const coming = parcels.filter(isComing);
  const all = (figure: keyof ParcelFigures, some: readonly ParcelRecord[] = counted) =>
    sum(some.map((parcel) => parcelFigures(parcel, order)[figure]));
  const parcel = mainParcel(parcels);
  const status: OrderStatusDisplay = parcel ? parcelStatus(parcel) : {};
  return {
    status,
    /** The parcel whose state, number and date stand for the order. */
    parcel,
    /** The price of the goods after the savings, without the delivery fee. */
    goods: sum([all('goods'), -all('savings')]),
    total: all('total'),
    paid: all('paid'),
    /** While parcels still come, this is the sum for them, because the delivered ones are already paid. */
    atTheDoor: all('atTheDoor', coming.length ? coming : counted),
  };
};
