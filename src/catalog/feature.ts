import type { Feature } from '@/core/feature';

export const catalog: Feature = {};
