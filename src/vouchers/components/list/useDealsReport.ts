import { useEffect, useRef } from 'react';
import { view_carousel } from '@/analytics/events/carousels';
import { view_voucher_list } from '@/analytics/events/promotions';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent } from '@/analytics/timing';
import { CarouselNames } from '@/contract/names/analyticsNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { type DealEntry, isDeal } from '@/vouchers/rules/lists/entries';

interface Report {
  /** Once they are there. */
  deals: readonly DealEntry[] | false;
  merchantId?: string;
  screenName: string;
  componentName: string;
  /** How many there are, where the event tells it. */
  countString?: string;
}

/** Tells which deals a screen shows, each time that they change, and once how long it took. */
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
