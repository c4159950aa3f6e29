import { useEffect, useRef } from 'react';
import { view_carousel } from '@/analytics/events/carousels';
import { view_voucher_list } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { type DealEntry, isDeal } from '@/vouchers/rules/lists/entries';

interface Report {
  /** `false` until the deals are loaded. */
  deals: readonly DealEntry[] | false;
  merchantId?: string;
  screenName: string;
  componentName: string;
  /** The number of deals, if the event should contain it. */
  countString?: string;
}

/**
 * Reports which deals a screen shows, each time they change. The first report also contains how long they took to load.
 */
export const useDealsReport = ({ deals, merchantId = '', screenName, componentName, countString }: Report) => {
  const { runEventViewCarousel } = view_carousel();
  const { runViewVoucherListEvent } = view_voucher_list();
  const isTimed = useRef(false);
  useEffect(() => {
    if (!deals) return;
    if (!isTimed.current) {
      isTimed.current = true;
      callTTIEvent({
        startTimeToInteractionKey: storageKeys.TTI_START_ALL_VOUCHERS,
        shouldRemoveTTIKey: true,
        current_screen_name: screenName,
        previousScreenName: screenHistory().previousScreen,
        merchantId,
        componentName,
        countString,
      });
    }
    const listed = deals.filter(isDeal);
    runEventViewCarousel({
      name_of_carousel: CarouselNames.VOUCHERS,
      merchant_id: merchantId,
      data: listed,
      current_screen_name: screenName,
    });
    runViewVoucherListEvent({ vouchers: listed, screenName });
  }, [deals, merchantId, screenName, componentName, countString, runEventViewCarousel, runViewVoucherListEvent]);
};
