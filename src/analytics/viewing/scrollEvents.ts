import { useCallback, useEffect, useRef, useState } from 'react';
import { attempt } from '@/analytics/attempt';
import { send } from '@/analytics/events/sender';
import { screenHistory } from '@/analytics/screenHistory';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { toNumber } from '@/core/values/numbers';

interface ScrollEvent {
  nativeEvent: { contentOffset: { y: number } };
}

const depthText = (depth: number) => String(Math.round(depth));

/**
 * Calls `enter` when the screen gets the focus, and `leave` with the screen's name when it loses the focus. At first,
 * the screen history still names the previous screen, so this reads the name a moment later.
 */
const useVisits = (enter: () => void, leave: (screenName: string) => void) =>
  useScreenFocusEffect(
    useCallback(() => {
      let screenName = '';
      const noteName = () => {
        screenName = screenHistory().currentScreen;
      };
      enter();
      Promise.resolve().then(() => attempt(noteName));
      return () => {
        attempt(() => leave(screenName));
      };
    }, [enter, leave]),
  );

const createScreenScroll = () => {
  let deepest = 0;
  const report = (current_screen_name: string, others?: object) =>
    send('SCROLL_SCREEN', { scroll_depth: depthText(deepest), current_screen_name, ...others });
  return {
    enter: () => {
      deepest = 0;
    },
    leave: (screenName: string) => report(screenName),
    runScrollScreen: (event: ScrollEvent, isSentNow = false, others?: object) => {
      deepest = Math.max(deepest, event.nativeEvent.contentOffset.y);
      if (isSentNow) attempt(() => report(screenHistory().currentScreen, others));
    },
  };
};

/** Reports how far the owner has scrolled a screen, when they leave it. */
export const useScrollScreen = () => {
  const [{ enter, leave, runScrollScreen }] = useState(createScreenScroll);
  useVisits(enter, leave);
  return { runScrollScreen };
};

interface Carousel {
  carouselName?: string;
  merchant_id?: string | number;
  /**
   * Despite its name, this decides when the hook reports. If it is false, the hook reports each scroll. Otherwise, the
   * hook reports once, when the owner leaves the screen.
   */
  shouldTriggerSideEffects?: boolean;
}
interface CarouselScroll {
  depth?: number;
  maxVisibleIndex?: number | string;
  carouselListItems?: unknown;
}

const createCarouselScroll = (carousel: { current: Carousel }) => {
  let deepest: CarouselScroll & { depth: number } = { depth: 0 };
  const report = ({ depth = 0, maxVisibleIndex = '', carouselListItems }: CarouselScroll, screenName: string) =>
    send('SCROLL_CAROUSEL', {
      scroll_depth: depthText(depth),
      name_of_carousel: carousel.current.carouselName ?? '',
      merchant_id: carousel.current.merchant_id ?? '',
      'highest index visible': maxVisibleIndex,
      current_screen_name: screenName,
      ...(carouselListItems ? { carousel_list_items: carouselListItems } : {}),
    });
  const reportsEachScroll = () => carousel.current.shouldTriggerSideEffects === false;
  return {
    enter: () => {
      deepest = { depth: 0 };
    },
    leave: (screenName: string) => {
      if (!reportsEachScroll()) report(deepest, screenName);
    },
    runScrollScreen: (event: ScrollEvent) => {
      deepest.depth = Math.max(deepest.depth, toNumber(event.nativeEvent.contentOffset.y));
    },
    callbackRunScrollCarousel: (scroll: CarouselScroll) => {
      const { depth = 0, maxVisibleIndex } = scroll;
      if (reportsEachScroll()) attempt(() => report(scroll, screenHistory().currentScreen));
      else if (depth > deepest.depth) deepest = { depth, maxVisibleIndex };
    },
  };
};

/** Reports how far the owner has scrolled a carousel. */
export const useScrollCarousel = (carousel: Carousel = {}) => {
  const latest = useRef(carousel);
  useEffect(() => {
    latest.current = carousel;
  });
  const [{ enter, leave, runScrollScreen, callbackRunScrollCarousel }] = useState(() => createCarouselScroll(latest));
  useVisits(enter, leave);
  return { runScrollScreen, callbackRunScrollCarousel };
};
