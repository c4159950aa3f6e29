import type { ReactNode } from 'react';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';

/** Tells its child whether the early-morning deals are running. */
export const MorningDeals = ({ children }: { children: (isRunning: boolean) => ReactNode }) =>
  children(useSevenAMDeals().isSevenAmDeals);
