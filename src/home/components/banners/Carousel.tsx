import type { Ref } from 'react';
import type { BannerEntry } from '@/contract/records/marketingTool';
import type { SnapCarouselHandle } from '@/ui/components/SnapCarousel';

export interface CarouselProps {
  ref?: Ref<SnapCarouselHandle>;
  banners?: readonly BannerEntry[];
  isVisible?: boolean;
  /** The location, too, under which the position is kept. */
  screenName?: string;
  /** Names its timing event, sent while `shouldRunTTI` is set. */
  componentName?: string;
  ttiTimeStart?: number;
  shouldRunTTI?: boolean;
  /** Added to the banners' events. */
  viewCRMBannerOtherParams?: Readonly<Record<string, string | number | boolean>>;
  carouselTestID?: string;
  carouselName?: string;
  /** Dots below the banners, not over them. */
  showPaginationInBottom?: boolean;
  initialIndex?: number;
  /** Milliseconds. */
  autoplayInterval?: number;
}

/** The banners of a screen, one after another. */
export const Carousel = (_: CarouselProps) => null;
