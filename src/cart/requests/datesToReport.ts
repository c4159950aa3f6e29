import type { DeliveryDate } from '@/contract/records/order';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { GET_DELIVERY_DATES } from '@/orders/requests/orderDocuments';
import { untilNobodyWaits } from '@/platform/device/idle';
import { runOperation } from '@/services/requests/runOperation';

type Dates = readonly DeliveryDate[];

/** By the supplier's record: with a new one, as after an order, they are asked for anew. */
const known = new WeakMap<object, Dates>();
const supplierOf = (merchantId: string) => getMerchant(merchantId, DataContext.get().merchants) ?? {};

/** The delivery dates of which only the report of a checkout tells: none until they are there. */
export const datesToReport = (merchantId: string) => known.get(supplierOf(merchantId)) ?? [];

/** Asks for them once, however many carts of the supplier are open. */
export const loadDatesToReport = async (merchantId: string) => {
  const supplier = supplierOf(merchantId);
  if (known.has(supplier)) return;
  known.set(supplier, []);
  await untilNobodyWaits();
  try {
    const { response } = await runOperation<{ response?: Dates | null }>({
      query: GET_DELIVERY_DATES,
      location: 'GET_DELIVERY_DATES',
      variables: { merchantId },
    });
    known.set(supplier, response ?? []);
  } catch {
    // The request has reported it.
    known.delete(supplier);
  }
};
