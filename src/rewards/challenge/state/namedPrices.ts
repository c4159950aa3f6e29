import type { SpcProduct } from '@/contract/records/priceChallenge';
import { sharedContext } from '@/core/state/sharedContext';

/** Products by their ids for which the store has named a price since the app began, as they were told last. */
export const NamedPrices = sharedContext<Readonly<Record<string, SpcProduct>>>({});
