import type { GestureResponderEvent } from 'react-native';
import { afterPaint } from '@/platform/device/idle';

let isUnseen = false;
let shownAt = 0;

/** For a screen, sheet or dialog that comes into view. */
export const noteShown = () => {
  shownAt = performance.now();
};

/** A busy browser hands a touch over late, and then to what stands there by now. Phones know what was touched. */
const isOlder = ({ nativeEvent }: GestureResponderEvent) =>
  ((nativeEvent as { timeStamp?: number }).timeStamp ?? shownAt) < shownAt;

/** Whoever presses again before the screen could show what the last press did can't mean what it shows by now. */
export const isPressMeant = (press: GestureResponderEvent) => {
  if (isUnseen || isOlder(press)) return false;
  isUnseen = true;
  afterPaint(() => {
    isUnseen = false;
  });
  return true;
};
