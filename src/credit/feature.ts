import type { Feature } from '@/core/feature';

export const credit: Feature = {};
