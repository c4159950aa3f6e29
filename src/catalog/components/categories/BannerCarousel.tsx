import { memo, useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_carousel } from '@/analytics/events/carousels';
import { loadSection } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { catalogTestIds } from '@/catalog/testIds';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantBanner } from '@/contract/records/merchant';
import { parseJSONArrayString } from '@/core/values/json';
import { isZentaroFMCG } from '@/goods/rules/merchants/merchantHelpers';
import { activeMerchantSlice } from '@/goods/state/activeMerchantSlice';
import { bannerStyles } from '@/marketing/components/banners/bannerStyles';
import { Carousel } from '@/marketing/components/banners/Carousel';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { ZTImage } from '@/ui/components/ZTImage';
import { imageAssetNames } from '@/ui/theme/themeImages';
import { InViewport } from '@/ui/viewport/InViewport';

const { OrderDashBoardActivity, MerchantSelection } = screenNames;
const section = CarouselNames.BANNERS;

/**
 * The banners that the app's maker shows on the screen `screenName`. If there are none, the supplier's own banner is
 * shown.
 */
export const BannerCarousel = memo(({ screenName = '' }: { screenName?: string }) => {
  const { id = '', code, image, banners: own } = useSelector(activeMerchantSlice.selectors.merchant);
  const all = useSelector(bannersSlice.selectors.banners);
  const isLoading = useSelector(bannersSlice.selectors.loading);
  const banners = useMemo(() => all.filter(({ location_names }) => location_names === screenName), [all, screenName]);
  const { runEventViewCarousel } = view_carousel();

  const isOfSupplier = Boolean(id) && screenName.includes(OrderDashBoardActivity);
  const isTold = useRef(false);
  useEffect(() => {
    if (!isOfSupplier || isLoading || isTold.current) return;
    isTold.current = true;
    loadSection({ section_name: section, current_screen_name: screenName });
  }, [isOfSupplier, isLoading, screenName]);
  useViewComponentTTI({
    predicate:
      isOfSupplier &&
      !(isZentaroFMCG(code) && isLoading) &&
      String(screenHistory().previousScreen).includes(MerchantSelection),
    isDoneTTI: useRef(false),
    screenName,
    startTimeToInteractionKey: storageKeys.TTI_START_BANNER_CAROUSEL,
    componentName: ttiComponentNames.ORDER_DASHBOARD_ACTIVITY.banners,
    shouldRemoveTTIKey: true,
  });

  const report = () =>
    runEventViewCarousel({ name_of_carousel: section, merchant_id: id, current_screen_name: screenName });
  const ownBanner = parseJSONArrayString<MerchantBanner>(own)[0]?.url;
  return (
    <InViewport onEnter={report} style={bannerStyles.section}>
      {banners.length ? (
        <Carousel
          key={screenName}
          banners={banners}
          screenName={screenName}
          carouselTestID={`${screenName}-${catalogTestIds.vudarurHome.BANNER}`}
        />
      ) : (
        <View style={bannerStyles.frame}>
          <ZTImage
            source={{ uri: image ? ownBanner || String(image) : undefined }}
            imageFile={imageAssetNames.DEFAULT_BANNER}
            // If the supplier has no banner, its logo is shown. `cover` would cut off the edges of the logo.
            resizeMode={image && !ownBanner ? 'contain' : 'cover'}
            customStyles={bannerStyles.picture}
          />
        </View>
      )}
    </InViewport>
  );
});
