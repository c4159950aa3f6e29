import { useEffect, useMemo, useRef } from 'react';
import { useSelector } from 'react-redux';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import type { StartTime } from '@/core/routes';
import { useRouteParams } from '@/core/useRouteParams';
import { getBannersByLocation } from '@/marketing/rules/banners';
import { bannersSlice } from '@/marketing/state/bannersSlice';
import { Carousel } from './Carousel';

interface LocationBannersProps {
  screenName?: string;
  screenNamesForBanner?: readonly string[];
  isShouldRunTTI?: boolean;
  /** The name of these banners in the timing event. */
  componentName?: string;
  service?: string;
  provider?: string;
  /** Sent as `use_case` in the event when the owner presses a banner. */
  useCase?: string;
}

/** The banners for the locations in `screenNamesForBanner`, shown on the screen of a service. */
export const LocationBanners = ({
  screenName = '',
  screenNamesForBanner,
  isShouldRunTTI = false,
  componentName = '',
  service = '',
  provider = '',
  useCase,
}: LocationBannersProps) => {
  const all = useSelector(bannersSlice.selectors.banners);
  const places = screenNamesForBanner?.join('\n');
  const banners = useMemo(() => getBannersByLocation(all, places?.split('\n')), [all, places]);
  const { ttiTimeStart: startTime } = useRouteParams<{ ttiTimeStart: StartTime }>();
  const isReported = useRef(false);
  useEffect(() => {
    if (!isShouldRunTTI || !startTime || isReported.current) return;
    isReported.current = true;
    callTTIEvent({
      current_screen_name: screenName,
      previousScreenName: screenHistory().previousScreen || '',
      componentName: componentName || ttiComponentNames.BILLER_CATEGORIES.banner,
      startTime,
      service,
      provider,
    });
  });
  if (!banners.length) return null;
  return (
    <Carousel
      banners={banners}
      screenName={screenName}
      showPaginationInBottom
      viewCRMBannerOtherParams={useCase ? { use_case: useCase } : {}}
    />
  );
};
