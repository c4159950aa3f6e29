import type { DeliveryDate } from '@/contract/records/order';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { GET_DELIVERY_DATES } from '@/orders/requests/orderDocuments';
import { untilIdle } from '@/platform/device/idle';
import { runOperation } from '@/services/requests/runOperation';

type Dates = readonly DeliveryDate[];

/**
 * The delivery dates of each supplier. The key is the supplier's record, not its id. After an order, the app loads new
 * records of the suppliers, so the dates load again too.
 */
const known = new WeakMap<object, Dates>();
const supplierOf = (merchantId: string) => getMerchant(merchantId, DataContext.get().merchants) ?? {};

/** The delivery dates that the analytics event of a checkout reports. The list is empty until they are loaded. */
export const datesToReport = (merchantId: string) => known.get(supplierOf(merchantId)) ?? [];

/** Loads the delivery dates for the event of a checkout. If they are already loaded or loading, it does nothing. */
export const loadDatesToReport = async (merchantId: string) => {
  const supplier = supplierOf(merchantId);
  if (known.has(supplier)) return;
  known.set(supplier, []);
  await untilIdle();
  try {
    const { response } = await runOperation<{ response?: Dates | null }>({
      query: GET_DELIVERY_DATES,
      location: 'GET_DELIVERY_DATES',
      variables: { merchantId },
    });
    known.set(supplier, response ?? []);
  } catch {
    // Forget the supplier, so that the next call tries again. The request has already reported the failure.
    known.delete(supplier);
  }
};
