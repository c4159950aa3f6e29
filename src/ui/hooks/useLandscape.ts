import { useEffect } from 'react';
import { lockLandscape, lockPortrait } from '@/platform/orientation';

/** Holds the screen sideways while it is wanted. However what wants it is left, the screen is upright again. */
export const useLandscape = (isWanted = true) =>
  useEffect(() => {
    if (!isWanted) return;
    lockLandscape();
    return () => void lockPortrait();
  }, [isWanted]);
