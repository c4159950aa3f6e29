import type { Feature } from '@/core/feature';

export const messages: Feature = {};
