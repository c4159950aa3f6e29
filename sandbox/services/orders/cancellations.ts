import { ORDER_STATUSES } from '@/contract/orders';
import { type Call, Refusal, type Service } from '../../service';
import { inLanguage } from '../../settings';
import { merchantOf } from '../../world/catalog/merchants';
import { cancellationReasons } from '../../world/orders/cancellationReasons';
import { cancelParcel } from '../../world/orders/cancelParcel';
import { ordersOf } from '../../world/orders/orders';

const schema = `
  type CancellationReason { id: String message: String }
  extend type Query { get_cancellation_reasons(merchant_id: String): [CancellationReason] }
  extend type Mutation { cancel_parcel(id: String!, reason_id: String!): Parcel }
`;

const isReason = (id: string): id is keyof typeof cancellationReasons => id in cancellationReasons;

/** If an order has one of these statuses, the supplier hasn't begun to pack it. */
const placed: readonly string[] = [
  ORDER_STATUSES.PENDING,
  ORDER_STATUSES.IN_ZENTARO_FMCG_SYSTEM,
  ORDER_STATUSES.APPROVED,
];

export default {
  schema,
  graphql: {
    get_cancellation_reasons: ({ merchant_id }: { merchant_id?: string }, { world }: Call) => {
      if (!merchantOf(merchant_id ?? '')) throw new Refusal(['Wala na ang supplier na ito.', 'This supplier is gone.']);
      return Object.entries(cancellationReasons).map(([id, words]) => ({ id, message: inLanguage(world, words) }));
    },
    cancel_parcel: ({ id, reason_id }: { id: string; reason_id: string }, { world, store }: Call) => {
      const order = ordersOf(world, store).find(({ parcels }) => parcels.some((one) => one.id === id));
      const parcel = order?.parcels.find((one) => one.id === id);
      if (!order || !parcel) throw new Refusal(['Wala ang order na ito.', 'There is no such order.']);
      if (parcel.status === ORDER_STATUSES.CANCELLED) return parcel;
      if (!placed.includes(parcel.status)) {
        throw new Refusal(['Inihahanda na ang order na ito.', 'This order is being prepared already.']);
      }
      if (!isReason(reason_id)) throw new Refusal(['Pumili ng dahilan.', 'Please choose a reason.']);
      cancelParcel(world, store, order, parcel, cancellationReasons[reason_id]);
      return parcel;
    },
  },
} satisfies Service;
