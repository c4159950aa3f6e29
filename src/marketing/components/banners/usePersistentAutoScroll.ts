import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { keyValueStore } from '@/core/keyValueStore';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { getBannerIndexKey } from '@/marketing/rules/banners';
import type { SnapCarouselHandle } from '@/ui/lists/SnapCarousel';

interface Position {
  carouselRef: RefObject<SnapCarouselHandle | null>;
  /** The position of the next banner is stored under this name. */
  screenName?: string;
  activeIndex: number;
  length: number;
}

/** Shows the next banner when the owner comes back to the screen or to the app. */
export const usePersistentAutoScroll = ({ carouselRef, screenName, activeIndex, length }: Position) => {
  const key = getBannerIndexKey(screenName);
  const next = (activeIndex + 1) % length;
  const isKept = key !== '' && length > 0;
  const save = useEffectEvent(() => {
    if (isKept) keyValueStore.set(key, next);
  });
  const hasOpened = useRef(false);
  const enter = useEffectEvent(() => {
    if (hasOpened.current && isKept) {
      carouselRef.current?.snapToItem(next);
      carouselRef.current?.startAutoplay();
    }
    hasOpened.current = true;
  });
  const leave = useEffectEvent(() => {
    save();
    if (isKept) carouselRef.current?.stopAutoplay();
  });
  useScreenFocusEffect(
    useCallback(() => {
      enter();
      return () => leave();
    }, []),
  );
  useEffect(() => {
    const changes = AppState.addEventListener('change', (state) => {
      if (state === 'background') save();
    });
    return () => changes.remove();
  }, []);
};
