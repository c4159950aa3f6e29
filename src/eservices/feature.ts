import type { Feature } from '@/core/feature';

export const eservices: Feature = {};
