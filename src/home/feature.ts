import type { Feature } from '@/core/feature';

export const home: Feature = {};
