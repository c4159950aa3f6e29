import { useContext, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useEngagedViewEvent } from '@/analytics/viewing/useEngagedViewEvent';
import { catalogTestIds } from '@/catalog/testIds';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { bannerStyles } from '@/marketing/components/banners/bannerStyles';
import { Carousel } from '@/marketing/components/banners/Carousel';
import { getBannersByLocation } from '@/marketing/rules/banners';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { ViewportContext } from '@/ui/viewport/viewport';

/** Banners from the app's maker, on a screen where an order starts. */
export const LandingBanners = ({ screenName }: { screenName: string }) => {
  const all = useSelector(bannersSlice.selectors.banners);
  const banners = useMemo(() => getBannersByLocation(all, [screenName]), [all, screenName]);
  const viewport = useContext(ViewportContext);
  const [list] = useState(() => ({
    current: {
      measureInWindow: async (tell: (x: number, y: number, width: number, height: number) => void) => {
        const { left, top, right, bottom } = await viewport.visible();
        tell(left, top, right - left, bottom - top);
      },
    },
  }));
  const frame = useRef<View>(null);
  const look = () =>
    checkViewStatus({ banner_name: CarouselNames.MARKETING_BANNER, banner_id: banners.map(({ id }) => id).join() });
  const { checkViewStatus } = useEngagedViewEvent({
    containerRef: list,
    childRef: frame,
    screenName,
    triggerCheck: look,
  });
  useEffect(() => viewport.watch(look), [viewport, banners]);
  if (!banners.length) return null;
  return (
    <View ref={frame} style={bannerStyles.section} collapsable={false}>
      <Carousel
        banners={banners}
        screenName={screenName}
        carouselName={CarouselNames.MARKETING_BANNER}
        carouselTestID={catalogTestIds.vudarurHome.BANNER}
      />
    </View>
  );
};
