import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useViewComponentTTI } from '@/analytics/timing';
import type { BannerEntry } from '@/contract/records/marketingTool';
import { keyValueStore } from '@/core/keyValueStore';
import { toNumber } from '@/core/values/numbers';
import { getBannerIndexKey } from '@/marketing/rules/banners';
import { PageDots } from '@/ui/lists/PageDots';
import { SnapCarousel, type SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { createStyles } from '@/ui/theme/createStyles';
import { CarouselItem } from './CarouselItem';
import { usePersistentAutoScroll } from './usePersistentAutoScroll';

interface CarouselProps {
  ref?: Ref<SnapCarouselHandle>;
  banners?: readonly BannerEntry[];
  isVisible?: boolean;
  /** The screen's name. The position of the next banner is stored under this name. */
  screenName?: string;
  /** The carousel's name in the timing event. The app sends this event only if `shouldRunTTI` is set. */
  componentName?: string;
  ttiTimeStart?: number;
  shouldRunTTI?: boolean;
  /** Fields that the app adds to the event when the owner presses a banner. */
  viewCRMBannerOtherParams?: Readonly<Record<string, string | number | boolean>>;
  carouselTestID?: string;
  carouselName?: string;
  /** Puts the dots below the banners, not over them. */
  showPaginationInBottom?: boolean;
  /** The position of the banner that is shown first. By default, it is the one after the last banner that was seen. */
  initialIndex?: number;
  /** How many milliseconds each banner is shown. */
  autoplayInterval?: number;
}

const none: readonly BannerEntry[] = [];

/** The banners of a screen, one after another. */
export const Carousel = ({
  ref,
  banners = none,
  isVisible = true,
  screenName,
  componentName,
  ttiTimeStart,
  shouldRunTTI = false,
  viewCRMBannerOtherParams,
  carouselTestID,
  carouselName,
  showPaginationInBottom = false,
  initialIndex,
  autoplayInterval,
}: CarouselProps) => {
  const styles = useStyles();
  const count = banners.length;
  const [first] = useState(() => initialIndex ?? toNumber(keyValueStore.get(getBannerIndexKey(screenName))));
  const [snapped, setSnapped] = useState(first);
  // Banners may disappear while the app runs, so the index may be too high.
  const activeIndex = Math.min(snapped, Math.max(count - 1, 0));
  const carousel = useRef<SnapCarouselHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      snapToItem: (index) => carousel.current?.snapToItem(index),
      startAutoplay: () => carousel.current?.startAutoplay(),
      stopAutoplay: () => carousel.current?.stopAutoplay(),
    }),
    [],
  );
  usePersistentAutoScroll({ carouselRef: carousel, screenName, activeIndex, length: count });
  useViewComponentTTI({
    predicate: shouldRunTTI && count > 0,
    isDoneTTI: useRef(false),
    startTime: ttiTimeStart,
    componentName,
    screenName,
  });
  const useCase = JSON.stringify(viewCRMBannerOtherParams);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `useCase` changes with `viewCRMBannerOtherParams`
  const renderItem = useCallback(
    ({ item, index }: { item: BannerEntry; index: number }) => (
      <CarouselItem
        item={item}
        index={index}
        carouselName={carouselName}
        crmBannerOtherParams={viewCRMBannerOtherParams}
      />
    ),
    [carouselName, useCase],
  );
  if (!isVisible || !count) return null;
  return (
    <View>
      <SnapCarousel
        ref={carousel}
        data={banners}
        renderItem={renderItem}
        onSnap={setSnapped}
        initialIndex={first}
        autoplayInterval={count > 1 ? autoplayInterval : undefined}
        testID={carouselTestID}
      />
      {count > 1 && (
        <PageDots
          count={count}
          active={activeIndex}
          style={showPaginationInBottom ? styles.below : styles.over}
          dotStyle={styles.dot}
          activeDotStyle={styles.active}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  below: { marginTop: 8 },
  over: {
    position: 'absolute',
    bottom: 6,
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    // The dots need a background, because the picture behind them may have any colour.
    backgroundColor: theme.whiteOverlay65,
  },
  dot: { backgroundColor: theme.disabled },
  active: { backgroundColor: theme.primaryBase },
}));
