import { useState } from 'react';
import { useSelector } from 'react-redux';
import { activeSpinMissionSlice } from '@/rewards/state/activeSpinMissionSlice';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';

const SpinTheWheel = fetchedAfterPaint(async () => (await import('./SpinTheWheel')).SpinTheWheel);

/** Loads the code of the prize wheel only when a wheel opens, because the app usually starts without a wheel. */
export const PrizeWheel = () => {
  const isOpen = useSelector(activeSpinMissionSlice.selectors.isVisible);
  const [wasOpen, setOpened] = useState(isOpen);
  if (isOpen && !wasOpen) setOpened(true);
  return wasOpen && <SpinTheWheel />;
};
