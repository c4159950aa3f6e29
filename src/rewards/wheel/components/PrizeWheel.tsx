import { useState } from 'react';
import { useSelector } from 'react-redux';
import { activeSpinMissionSlice } from '@/rewards/state/activeSpinMissionSlice';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';

const SpinTheWheel = fetchedAfterPaint(async () => (await import('./SpinTheWheel')).SpinTheWheel);

/** Most starts have no prize wheel, and load nothing for it. */
export const PrizeWheel = () => {
  const isOpen = useSelector(activeSpinMissionSlice.selectors.isVisible);
  const [wasOpen, setOpened] = useState(isOpen);
  if (isOpen && !wasOpen) setOpened(true);
  return wasOpen && <SpinTheWheel />;
};
