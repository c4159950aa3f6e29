import type { Feature } from '@/core/feature';

export const cart: Feature = {};
