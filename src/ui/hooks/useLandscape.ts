import { useScreenFocusEffect } from '@/core/screenFocus';
import { lockLandscape, lockPortrait } from '@/platform/device/orientation';

const stayUpright = () => {};
const turnSideways = () => {
  lockLandscape();
  return () => void lockPortrait();
};

/** Holds the screen sideways while it is wanted. However that is left, by another screen over it too, it is upright again. */
export const useLandscape = (isWanted = true) => useScreenFocusEffect(isWanted ? turnSideways : stayUpright);
