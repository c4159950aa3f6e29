import type { GestureResponderEvent } from 'react-native';
import { afterPaint } from '@/platform/device/idle';

let isUnseen = false;
let shownAt = 0;

/** Call this when a screen, sheet or dialog appears. */
export const markScreenShown = () => {
  shownAt = performance.now();
};

/**
 * True if the touch began before the screen appeared. A busy browser handles a touch late, and would press a button of
 * the new screen.
 */
const isOlder = ({ nativeEvent }: GestureResponderEvent) =>
  ((nativeEvent as { timeStamp?: number }).timeStamp ?? shownAt) < shownAt;

/**
 * False if the owner pressed again before the screen showed the result of the last press. The owner hasn't seen yet
 * what is under the finger.
 */
export const isIntendedPress = (press: GestureResponderEvent) => {
  if (isUnseen || isOlder(press)) return false;
  isUnseen = true;
  afterPaint(() => {
    isUnseen = false;
  });
  return true;
};
