import type { EarliestDeliveryDate } from '@/contract/records/merchant';
import { dispatch, read } from '@/core/state/store';
import { clusterDeliveryInfoSlice, setEarliestDeliveryDates } from '@/goods/state/clusterDeliveryInfoSlice';
import { oneAtATime } from '@/services/requests/oneAtATime';
import { runOperation } from '@/services/requests/runOperation';
import { tellFailure } from '@/services/requests/tellFailure';

export const GET_EARLIEST_DELIVERY_DATES = `
  query getEarliestDeliveryDates($merchants: [String!]!) {
    response: get_earliest_delivery_dates(merchant_ids: $merchants) { earliest_delivery_date merchant_id }
  }
`;

/** The largest number of suppliers in one request. */
const most = 10;

const stored = () => read(clusterDeliveryInfoSlice.selectors.earliestDeliveryDates);

/** Suppliers whose delivery date must still be loaded. */
let pending: readonly string[] = [];

const loadPending = oneAtATime(async () => {
  while (pending.length) {
    const merchants = pending.slice(0, most);
    const { response } = await runOperation<{ response?: readonly EarliestDeliveryDate[] | null }>({
      query: GET_EARLIEST_DELIVERY_DATES,
      location: 'GET_EARLIEST_DELIVERY_DATES',
      variables: { merchants },
    });
    if (!response?.length) return;
    const told = new Set(response.map(({ merchant_id }) => merchant_id));
    dispatch(setEarliestDeliveryDates([...response, ...stored().filter(({ merchant_id }) => !told.has(merchant_id))]));
    pending = pending.filter((id) => !merchants.includes(id));
  }
});

/** Loads the earliest delivery date of each supplier, for ten suppliers at a time. Known dates aren't loaded again. */
export const getEarliestDeliveryDates = async (merchantIds: readonly string[]) => {
  const dated = new Set(stored().map((date) => date.earliest_delivery_date && date.merchant_id));
  const asked = merchantIds.map(String);
  pending = asked.filter((id) => !dated.has(id));
  await loadPending().catch(tellFailure);
  // If a supplier's date couldn't load, store an entry without a date. Otherwise screens would keep waiting for it.
  const known = new Set(stored().map(({ merchant_id }) => merchant_id));
  const missing = asked.filter((id) => !known.has(id)).map((merchant_id) => ({ merchant_id }));
  if (missing.length) dispatch(setEarliestDeliveryDates([...stored(), ...missing]));
};
