import type { SpcProduct } from '@/contract/records/priceChallenge';
import { sharedContext } from '@/core/state/sharedContext';

/** The products that the owner has priced since the app started, by id, with the latest prices from the service. */
export const NamedPrices = sharedContext<Readonly<Record<string, SpcProduct>>>({});
