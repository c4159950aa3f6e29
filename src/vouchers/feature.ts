import type { Feature } from '@/core/feature';

export const vouchers: Feature = {};
