import type { GestureResponderEvent } from 'react-native';
import { afterPaint } from '@/platform/device/idle';

let isUnseen = false;
let shownAt = 0;

/** Call this when a screen, sheet or dialog appears. */
export const markScreenShown = () => {
  shownAt = performance.now();
};

/**
 * True if the touch began before the current screen appeared, so it was meant for the previous screen. This happens
 * because a busy browser reports touches late.
 */
const isOlder = ({ nativeEvent }: GestureResponderEvent) =>
  ((nativeEvent as { timeStamp?: number }).timeStamp ?? shownAt) < shownAt;

/**
 * False if the owner pressed before the screen showed the result of the last press, because such a press may be a
 * mistake.
 */
export const isIntendedPress = (press: GestureResponderEvent) => {
  if (isUnseen || isOlder(press)) return false;
  isUnseen = true;
  afterPaint(() => {
    isUnseen = false;
  });
  return true;
};
