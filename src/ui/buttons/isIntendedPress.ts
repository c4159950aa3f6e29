import type { GestureResponderEvent } from 'react-native';
import { afterPaint } from '@/platform/device/idle';

let isUnseen = false;
let shownAt = 0;

/** Call this when a screen, sheet or dialog appears. */
export const markScreenShown = () => {
  shownAt = performance.now();
};

/**
 * True if the touch began before the screen appeared. A busy browser handles a touch late, so it can press an element
 * of the new screen by mistake. Phones press the element that was touched.
 */
const isOlder = ({ nativeEvent }: GestureResponderEvent) =>
  ((nativeEvent as { timeStamp?: number }).timeStamp ?? shownAt) < shownAt;

/**
 * False if the owner pressed again before the screen showed the result of the last press. Such a press isn't meant for
 * what the screen shows now.
 */
export const isIntendedPress = (press: GestureResponderEvent) => {
  if (isUnseen || isOlder(press)) return false;
  isUnseen = true;
  afterPaint(() => {
    isUnseen = false;
  });
  return true;
};
