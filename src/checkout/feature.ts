import type { Feature } from '@/core/feature';

export const checkout: Feature = {};
