import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { VoucherRecord } from '@/contract/records/voucher';

/** The events about a pop-up that offers a voucher. */
export const offerEvents = (
  voucher: VoucherRecord | null | undefined,
  screenName = '',
  popup_name: string = popUpNames.CHECKOUT_POPUP,
) => {
  const parameters = { current_screen_name: screenName, popup_name, promo_id: voucher?.id ?? '' };
  const tellButton = (button_name: string) => click_popup_button({ parameters: { ...parameters, button_name } });
  return {
    tellShown: () => view_popup({ parameters }),
    tellCheckout: () => tellButton(ButtonNames.CHECKOUT_NA_BUTTON),
    tellLater: () => tellButton(ButtonNames.MAMAYA_NA_LANG),
    tellAnswer: (position: number) => click_popup_button({ parameters: { ...parameters, component: `${position}` } }),
  };
};
