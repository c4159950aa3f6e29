import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Image, ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useScrollCarousel } from '@/analytics/viewing/scrollEvents';
import { CarouselNames } from '@/contract/analyticsNames';
import { useIsScreenFocused } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

export interface CarouselHandle {
  snapToItem: (index: number) => void;
}

interface ReasonsToBelieveProps {
  /** The pages, in order. */
  reasonsToBelive?: readonly { url: string }[];
  autoplay?: boolean;
  loop?: boolean;
  /** The page in view, which the owner holds. */
  imageIndex?: number;
  /** Called each time the pages come to rest. */
  setImageIndex?: (index: number) => void;
  curouselRef?: Ref<CarouselHandle>;
  customPaginationStyle?: StyleProp<ViewStyle>;
}

const carousel = { carouselName: CarouselNames.ZT_ALLINONE_RTB, shouldTriggerSideEffects: false };
const pageTime = 3000;
/** Not every platform tells the end of a scroll. */
const restTime = 120;

/** What the app is good for, as pictures to swipe through. */
export const ReasonsToBelieve = ({
  reasonsToBelive = [],
  autoplay = true,
  loop = true,
  imageIndex = 0,
  setImageIndex,
  curouselRef,
  customPaginationStyle,
}: ReasonsToBelieveProps) => {
  const styles = useStyles(build);
  const { width, height } = useWindowDimensions();
  const { callbackRunScrollCarousel } = useScrollCarousel(carousel);
  const isFocused = useIsScreenFocused();
  const scroller = useRef<ScrollView>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isSwiped = useRef(false);
  const count = reasonsToBelive.length;
  // A swipe past the last page goes on into a copy of the first.
  const isEndless = loop && count > 1;
  const pages = isEndless ? [...reasonsToBelive, ...reasonsToBelive, ...reasonsToBelive] : reasonsToBelive;
  const firstPage = isEndless ? count : 0;

  const goTo = (page: number, animated: boolean) => scroller.current?.scrollTo({ x: page * width, animated });
  useImperativeHandle(curouselRef, () => ({ snapToItem: (index) => goTo(firstPage + index, true) }));

  useEffect(() => {
    if (!autoplay || !isFocused || count < 2) return;
    const isLast = imageIndex === count - 1;
    if (isLast && !loop) return;
    const timer = setTimeout(() => goTo(firstPage + imageIndex + 1, true), pageTime);
    return () => clearTimeout(timer);
  }, [autoplay, isFocused, imageIndex, count, width]);
  useEffect(() => () => clearTimeout(resting.current), []);

  const rest = (x: number) => {
    const page = Math.round(x / width);
    const index = page % count;
    if (isEndless && page !== firstPage + index) goTo(firstPage + index, false);
    if (isSwiped.current) {
      callbackRunScrollCarousel({ depth: index + 1 });
      isSwiped.current = false;
    }
    setImageIndex?.(index);
  };

  return (
    <View style={styles.raised}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={() => goTo(firstPage + imageIndex, false)}
        onTouchEnd={() => {
          isSwiped.current = true;
        }}
        onScroll={({ nativeEvent }) => {
          const { x } = nativeEvent.contentOffset;
          clearTimeout(resting.current);
          resting.current = setTimeout(() => rest(x), restTime);
        }}
      >
        {pages.map(({ url }, page) => (
          <Image key={page} source={{ uri: url }} style={{ width, height }} resizeMode="contain" />
        ))}
      </ScrollView>
      <View
        style={[
          styles.dots,
          envConfig.IS_NEW_INTRO_SCREEN && styles.narrowDots,
          { bottom: height * 0.22 },
          customPaginationStyle,
        ]}
      >
        {reasonsToBelive.map(({ url }, index) => (
          <View key={url} style={index === imageIndex ? styles.activeDot : styles.dot} />
        ))}
      </View>
    </View>
  );
};

const build = (theme: Palette) =>
  ({
    raised: { flex: 1, marginTop: -20 },
    dots: {
      position: 'absolute',
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      justifyContent: 'center',
      gap: 8,
      width: '100%',
      pointerEvents: 'none',
    },
    narrowDots: { width: 60, marginBottom: 20 },
    activeDot: { width: 15, height: 7, borderRadius: 4, backgroundColor: theme.reasonsToBeliveDotStyleColor },
    dot: {
      width: 10,
      height: 10,
      borderRadius: 5,
      opacity: 0.4,
      transform: [{ scale: 0.8 }],
      backgroundColor: theme.borderPrimary,
    },
  }) as const;
