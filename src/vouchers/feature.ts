import type { Feature } from '@/core/feature';
import { signedInRoutes } from './routes';
import { vouchersSlice } from './state/vouchersSlice';

export const vouchers: Feature = { state: [{ slice: vouchersSlice }], routes: signedInRoutes };
