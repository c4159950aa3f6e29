import { useEffect, useLayoutEffect, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { markScreenShown } from '@/ui/buttons/isIntendedPress';

/** Half the width that a finger covers. */
const reach = 24;
/** `SecondTapGuard` blocks taps for this many milliseconds. Nobody sees and presses a new button faster. */
const pause = 250;

interface Place {
  left: number;
  top: number;
}

let lastTouch: Place | undefined;

/** Stores the place of a touch. The app's root view calls this, because it gets every touch first. */
export const noteTouch = ({ nativeEvent: { changedTouches } }: GestureResponderEvent) => {
  const [touch] = changedTouches;
  if (touch) lastTouch = { left: touch.pageX - reach, top: touch.pageY - reach };
};

/**
 * Keeps the focus in a field that has just appeared. Otherwise, if the owner taps twice by mistake, a browser would
 * remove the focus and close the keyboard.
 */
const keepFocus = (touch: GestureResponderEvent) => touch.preventDefault();

/**
 * Some owners tap twice by mistake. The second tap would press something on the screen that has just opened. So this
 * covers the area under the finger for a moment.
 */
export const SecondTapGuard = () => {
  const [place, setPlace] = useState(lastTouch);
  useLayoutEffect(markScreenShown, []);
  useEffect(() => {
    const timer = setTimeout(() => setPlace(undefined), pause);
    return () => clearTimeout(timer);
  }, []);
  // Without `collapsable={false}`, Android would leave out this empty view, and it would get no touches.
  return place && <View collapsable={false} onTouchEnd={keepFocus} style={[styles.guard, place]} />;
};

const styles = { guard: { position: 'absolute', width: 2 * reach, height: 2 * reach } } as const;
