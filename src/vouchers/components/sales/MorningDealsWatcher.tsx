import { useEffect } from 'react';
import { useSevenAMDeals } from '@/vouchers/components/useSevenAMDeals';

/** Renders nothing. It only reports when the early-morning deals begin and end. */
export const MorningDealsWatcher = ({ onChange }: { onChange: (isRunning: boolean) => void }) => {
  const { isSevenAmDeals } = useSevenAMDeals();
  useEffect(() => onChange(isSevenAmDeals), [isSevenAmDeals]);
  return null;
};
