import type { Feature } from '@/core/feature';
import { vouchersSlice } from './state/vouchersSlice';

export const vouchers: Feature = { state: [{ slice: vouchersSlice }] };
