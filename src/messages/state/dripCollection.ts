import type { DripCollection } from '@/contract/records/dripQuestion';
import { sharedContext } from '@/core/state/sharedContext';

/** Short questions that wait for the owner's answer. */
export const dripCollection = sharedContext<DripCollection>({});
