import { type Ref, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { UPDATE_NUDGE_TYPES, UpdateNudge } from '@/account/components/UpdateNudge';
import { view_carousel } from '@/analytics/events/carousels';
import { screenHistory } from '@/analytics/screenHistory';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { BannerEntry } from '@/contract/records/marketingTool';
import { useFocusCheck, useIsScreenFocused } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { ZTImage } from '@/ui/components/ZTImage';
import type { SnapCarouselHandle } from '@/ui/lists/SnapCarousel';
import { ZTContentLoader } from '@/ui/loaders/ZTContentLoader';
import { ZTRect } from '@/ui/loaders/ZTRect';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { bannerStyles } from './bannerStyles';
import { Carousel } from './Carousel';

interface HomeBannerProps {
  screenName: string;
  banners: readonly BannerEntry[];
  isNewHomeScreen?: boolean;
  bannerRef?: Ref<SnapCarouselHandle>;
}

const { MerchantSelection } = screenNames;
const { MARKETING_BANNER } = CarouselNames;

const useReports = (screenName: string) => {
  const { runEventViewCarousel } = view_carousel();
  useEffect(() => {
    if (screenHistory().currentScreen !== MerchantSelection) return;
    runEventViewCarousel({
      name_of_carousel: MARKETING_BANNER,
      current_screen_name: screenName,
      restParams: { section: MARKETING_BANNER },
    });
  }, [screenName]);

  // The app reports how long this banner took to appear. If another screen covered the banner when it was first drawn,
  // the app reports nothing, because the owner's time on that screen would count too.
  const [wasInSight] = useState(useFocusCheck());
  const isFocused = useIsScreenFocused();
  useViewComponentTTI({
    predicate: wasInSight && isFocused && String(screenHistory().currentScreen).includes(MerchantSelection),
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_MERCHANT_SELECTION_BANNER,
    shouldRemoveTTIKey: true,
    componentName: ttiComponentNames.MERCHANT_SELECTION.banner,
  });
};

export const HomeBanner = ({ screenName, banners, isNewHomeScreen = false, bannerRef }: HomeBannerProps) => {
  const isLoading = useSelector(bannersSlice.selectors.loading);
  useReports(screenName);
  const content = () => {
    if (banners.length) {
      return (
        <Carousel
          ref={bannerRef}
          banners={banners}
          screenName={screenName}
          carouselName={MARKETING_BANNER}
          autoplayInterval={5000}
          showPaginationInBottom={isNewHomeScreen}
        />
      );
    }
    if (!isNewHomeScreen) {
      return (
        <View style={bannerStyles.frame}>
          <ZTImage imageFile={imageAssetNames.DEFAULT_BANNER} customStyles={bannerStyles.picture} />
        </View>
      );
    }
    return (
      isLoading && (
        <View style={bannerStyles.frame}>
          <ZTContentLoader height="100%">
            <ZTRect width="100%" height="100%" />
          </ZTContentLoader>
        </View>
      )
    );
  };
  const shown = content();
  return (
    <View>
      {!envConfig.IS_NEW_HOME_SCREEN && <UpdateNudge type={UPDATE_NUDGE_TYPES.URGENT} screenName={screenName} />}
      {shown && <View style={bannerStyles.section}>{shown}</View>}
    </View>
  );
};
