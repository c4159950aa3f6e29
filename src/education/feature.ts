import type { Feature } from '@/core/feature';

export const education: Feature = {};
