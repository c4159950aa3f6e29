import { type ReactNode, useState } from 'react';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';

const Watcher = fetchedAfterPaint(async () => (await import('./MorningDealsWatcher')).MorningDealsWatcher);

/**
 * Passes to its child whether the early-morning deals are open. This check is slow, so it starts after the first screen
 * is shown.
 */
export const MorningDeals = ({ children }: { children: (isRunning: boolean) => ReactNode }) => {
  const [isRunning, setRunning] = useState(false);
  return (
    <>
      {children(isRunning)}
      <Watcher onChange={setRunning} />
    </>
  );
};
