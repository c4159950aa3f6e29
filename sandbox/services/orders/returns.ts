import { ORDER_STATUSES } from '@/contract/orders';
import { Refusal, type Service } from '../../service';
import { ordersOf } from '../../world/orders/orders';
import { perWorld } from '../../world/world';

interface ReturnedProduct {
  id: string;
  name: string;
  qty: string;
}

/** The products that are sent back from each parcel, by the parcel's number. */
const returnsOf = perWorld(() => new Map<string, { id: string; products: ReturnedProduct[] }>());

export default {
  rest: {
    RETURNS_GOOGLE_SHEET_LINK: {
      // This request has no sign-in, so the account id in its body says which store sends it. A second request for the
      // same parcel changes nothing.
      'POST requests': ({ body, world }) => {
        const { orderId, accountId, products } = body as {
          orderId: string;
          accountId: string | number;
          products: ReturnedProduct[];
        };
        const known = returnsOf(world).get(orderId);
        if (known) return known;
        const store = world.stores.find((one) => one.accountId === String(accountId));
        const parcel = store && ordersOf(world, store).flatMap(({ parcels }) => parcels);
        const items = parcel?.find(
          ({ reference_id, status }) => orderId && reference_id === orderId && status === ORDER_STATUSES.DELIVERED,
        )?.items;
        const isReturnable = ({ id, qty }: ReturnedProduct) =>
          Number(qty) > 0 &&
          items?.some(({ product_id, quantity = 0 }) => product_id === id && quantity >= Number(qty));
        if (!products?.length || !products.every(isReturnable)) {
          throw new Refusal(['Hindi ito puwedeng i-return.', "This can't be returned."], { status: 400 });
        }
        const request = { id: world.newId('return-'), products };
        returnsOf(world).set(orderId, request);
        return request;
      },
    },
  },
} satisfies Service;
