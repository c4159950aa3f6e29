import { useCallback, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { envConfig } from '@/core/settings/envConfig';
import { measure } from '@/ui/viewport/viewport';

/**
 * The state of the button that scrolls the classic home screen down to the vouchers. The button disappears when the
 * owner presses it or sees the vouchers.
 */
export const useOffersForYou = () => {
  const list = useRef<ScrollView>(null);
  const anchor = useRef<View>(null);
  const offset = useRef(0);
  const [hasVouchers, setHasVouchers] = useState(false);
  const [isOpen, setOpen] = useState(true);
  const end = useCallback(() => setOpen(false), []);

  const jump = async () => {
    if (!anchor.current || !list.current) return;
    const [place, visible] = await Promise.all([measure(anchor.current), measure(list.current as unknown as View)]);
    const y = offset.current + place.top - visible.top;
    if (y > 0) list.current?.scrollTo({ y, animated: true });
  };
  const onOffersForYouPress = () => {
    jump();
    click_button({
      parameters: {
        'Button Name': ButtonNames.OFFERS_FOR_YOU,
        timestamp: getCurrentTime(),
        current_screen_name: screenNames.MerchantSelection,
      },
    });
    setTimeout(end, 200);
  };
  const isOffered = !envConfig.IS_NEW_HOME_SCREEN && hasVouchers && isOpen;
  return { list, anchor, offset, setHasVouchers, end, isOffered, onOffersForYouPress };
};
