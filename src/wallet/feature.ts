import type { Feature } from '@/core/feature';
import { qrphDataSlice } from './state/qrphDataSlice';
import { topupListSlice } from './state/topupListSlice';

export const wallet: Feature = { state: [{ slice: topupListSlice }, { slice: qrphDataSlice }] };
