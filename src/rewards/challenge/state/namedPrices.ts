import type { SpcProduct } from '@/contract/records/priceChallenge';
import { sharedContext } from '@/core/state/sharedContext';

/**
 * The products that the owner has priced since the app started. The keys are their ids. Each product is stored as in
 * the latest answer of the service.
 */
export const NamedPrices = sharedContext<Readonly<Record<string, SpcProduct>>>({});
