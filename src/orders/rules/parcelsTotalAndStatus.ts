import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import type { OrderRecord, OrderStatusDisplay } from '@/contract/records/order';
import { sum } from '@/core/values/numbers';
import { parcelStatus } from './orderStatusDisplay';
import { type ParcelFigures, parcelFigures } from './parcelFigures';

/** The total of an order without its cancelled parcels, and the state of the parcel that has come furthest. */
export const parcelsTotalAndStatus = (order: OrderRecord) => {
  const { parcels = [] } = order;
  const standing = parcels.filter(({ status }) => !isOrderParcelCancelled(status));
  const figures = (standing.length ? standing : parcels).map((parcel) => parcelFigures(parcel, order));
  const all = (figure: keyof ParcelFigures) => sum(figures.map((one) => one[figure]));
  const status = parcels
    .map(parcelStatus)
    .reduce<OrderStatusDisplay>((kept, next) => ((next.sort ?? -1) > (kept.sort ?? -1) ? next : kept), {});
  return {
    status,
    /** The price of the goods after the savings, without the delivery fee. */
    goods: sum([all('goods'), -all('savings')]),
    total: all('total'),
    paid: all('paid'),
    atTheDoor: all('atTheDoor'),
  };
};
