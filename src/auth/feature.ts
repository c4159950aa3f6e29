import type { Feature } from '@/core/feature';

export const auth: Feature = {};
