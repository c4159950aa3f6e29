import type { Feature } from '@/core/feature';
import { brivoIntentSlice } from './state/brivoIntentSlice';

export const education: Feature = { state: [{ slice: brivoIntentSlice, saved: true }] };
