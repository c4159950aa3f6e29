import type { Feature } from '@/core/feature';

export const rewards: Feature = {};
