import type { Feature } from '@/core/feature';

export const storetools: Feature = {};
