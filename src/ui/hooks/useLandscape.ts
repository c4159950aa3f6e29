import { useScreenFocusEffect } from '@/core/screenFocus';
import { lockLandscape, lockPortrait } from '@/platform/device/orientation';

const stayUpright = () => {};
const turnSideways = () => {
  lockLandscape();
  return () => void lockPortrait();
};

/** Keeps the screen sideways while `isWanted` is true. It turns upright again when the owner opens another screen. */
export const useLandscape = (isWanted = true) => useScreenFocusEffect(isWanted ? turnSideways : stayUpright);
