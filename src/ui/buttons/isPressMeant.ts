import { afterPaint } from '@/platform/device/idle';

let isUnseen = false;

/** Whoever presses again before the screen could show what the last press did can't mean what it shows by now. */
export const isPressMeant = () => {
  if (isUnseen) return false;
  isUnseen = true;
  afterPaint(() => {
    isUnseen = false;
  });
  return true;
};
