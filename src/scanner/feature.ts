import type { Feature } from '@/core/feature';

export const scanner: Feature = {};
