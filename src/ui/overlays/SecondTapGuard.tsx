import { useEffect, useLayoutEffect, useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { noteShown } from '@/ui/buttons/isPressMeant';

/** What a finger covers, from its middle on. */
const reach = 24;
/** In milliseconds: nobody sees what has opened, and presses it, in less. */
const pause = 250;

interface Place {
  left: number;
  top: number;
}

let lastTouch: Place | undefined;

/** For the root of the app, which feels every touch first. */
export const noteTouch = ({ nativeEvent: { changedTouches } }: GestureResponderEvent) => {
  const [touch] = changedTouches;
  if (touch) lastTouch = { left: touch.pageX - reach, top: touch.pageY - reach };
};

/** Else a browser would close the keyboard of a field that has just opened. */
const keepFocus = (touch: GestureResponderEvent) => touch.preventDefault();

/**
 * Unsteady hands tap twice. The second tap is not meant for what the first has just opened: this lies over it for a
 * moment, there alone where the finger is.
 */
export const SecondTapGuard = () => {
  const [place, setPlace] = useState(lastTouch);
  useLayoutEffect(noteShown, []);
  useEffect(() => {
    const timer = setTimeout(() => setPlace(undefined), pause);
    return () => clearTimeout(timer);
  }, []);
  // Android feels no touch on a view that only takes up room.
  return place && <View collapsable={false} onTouchEnd={keepFocus} style={[styles.guard, place]} />;
};

const styles = { guard: { position: 'absolute', width: 2 * reach, height: 2 * reach } } as const;
