import type { Ref } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import type { SnapCarouselHandle } from '@/ui/components/SnapCarousel';

export interface FooterProps {
  bannerRef?: Ref<SnapCarouselHandle>;
  /** Around vouchers and news. */
  footerInnerContainerRef?: Ref<View>;
  onFooterContainerLayout?: (event: LayoutChangeEvent) => void;
  setHasVouchers?: (hasVouchers: boolean) => void;
  onScrolledToEnd?: () => void;
}

/** The lower half of the home. */
export const Footer = (_: FooterProps) => null;
