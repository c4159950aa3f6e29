import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useIsScreenFocused } from '@/core/screenFocus';

export interface SnapCarouselHandle {
  snapToItem: (index: number) => void;
  startAutoplay: () => void;
  stopAutoplay: () => void;
}

interface SnapCarouselProps<Item> {
  ref?: Ref<SnapCarouselHandle>;
  data: readonly Item[];
  /** Draws a slide, which is as wide as the carousel. */
  renderItem: (slide: { item: Item; index: number }) => ReactNode;
  /** Called when another slide has come to rest, and after each swipe by the owner. */
  onSnap?: (index: number, isSwipe: boolean, offset: number) => void;
  initialIndex?: number;
  /** How many milliseconds each slide stays. Without it, the slides move only when the owner swipes. */
  autoplayInterval?: number;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A scroll has ended if nothing has moved for this many milliseconds. Some platforms don't report the end. */
const restTime = 120;
/** An endless row repeats up to this many slides at each end, so that a swipe never reaches an empty space. */
const mostCopies = 3;

/** Slides to swipe through, one at a time. They pause while the owner touches them or is on another screen. */
export const SnapCarousel = <Item,>({
  ref,
  data,
  renderItem,
  onSnap,
  initialIndex = 0,
  autoplayInterval = 0,
  loop = autoplayInterval > 0,
  style,
  testID,
}: SnapCarouselProps<Item>) => {
  const windowWidth = useWindowDimensions().width;
  const [ownWidth, setOwnWidth] = useState(0);
  const width = ownWidth || windowWidth;
  const [shown, setShown] = useState(initialIndex);
  const [isPlaying, setPlaying] = useState(true);
  const [isHeld, setHeld] = useState(false);
  const isFocused = useIsScreenFocused();
  const scroller = useRef<ScrollView>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isUnderFinger = useRef(false);
  const isSwiped = useRef(false);

  const count = data.length;
  const index = Math.min(shown, Math.max(count - 1, 0));
  const copies = loop && count > 1 ? Math.min(count, mostCopies) : 0;
  // Keep the drawn slides. Otherwise every touch and every movement would draw them again.
  const slides = useMemo(
    () =>
      Array.from({ length: count + 2 * copies }, (_, place) => {
        const slide = (place - copies + count) % count;
        return (
          <View key={place} style={{ width }} aria-hidden={slide !== place - copies}>
            {renderItem({ item: data[slide]!, index: slide })}
          </View>
        );
      }),
    [data, count, renderItem, width, copies],
  );

  const goTo = (to: number, animated: boolean) => scroller.current?.scrollTo({ x: (to + copies) * width, animated });
  /**
   * In an endless row, the same slide can appear several times. This finds the copy that is nearest to the slide in
   * view.
   */
  const nearest = (to: number) =>
    [to, to + count, to - count]
      .filter((place) => place >= -copies && place < count + copies)
      .sort((one, other) => Math.abs(one - index) - Math.abs(other - index))[0] ?? to;
  const stay = () => goTo(index, false);
  useLayoutEffect(stay, [width, count, copies]);
  useEffect(() => () => clearTimeout(resting.current), []);
  useImperativeHandle(ref, () => ({
    snapToItem: (to) => goTo(nearest(to), true),
    startAutoplay: () => setPlaying(true),
    stopAutoplay: () => setPlaying(false),
  }));

  const canGoOn = count > 1 && (loop || index < count - 1);
  const plays = autoplayInterval > 0 && isPlaying && isFocused && !isHeld && canGoOn;
  useEffect(() => {
    if (!plays) return;
    const timer = setTimeout(() => goTo(index + 1, true), autoplayInterval);
    return () => clearTimeout(timer);
  }, [plays, index, autoplayInterval, width]);

  const rest = (place: number) => {
    const next = (place - copies + count) % count;
    if (place !== next + copies) goTo(next, false);
    if (next !== index || isSwiped.current) onSnap?.(next, isSwiped.current, next * width);
    isSwiped.current = false;
    setShown(next);
  };
  /** Calls `rest` when the slides have stopped and the owner no longer touches them. */
  const restSoon = (place: number) => {
    clearTimeout(resting.current);
    resting.current = setTimeout(() => (isUnderFinger.current ? restSoon(place) : rest(place)), restTime);
  };
  const touch = (isTouched: boolean) => () => {
    isUnderFinger.current = isTouched;
    setHeld(isTouched);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      style={style}
      testID={testID}
      onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
      onContentSizeChange={stay}
      // Both kinds of events are needed. A phone reports the end of a touch too early, and a browser reports no drags.
      onTouchStart={touch(true)}
      onTouchEnd={touch(false)}
      onTouchCancel={touch(false)}
      onScrollBeginDrag={touch(true)}
      onScrollEndDrag={touch(false)}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        if (isUnderFinger.current) isSwiped.current = true;
        if (count) restSoon(Math.round(contentOffset.x / layoutMeasurement.width));
      }}
    >
      {slides}
    </ScrollView>
  );
};
