import { click_button, click_popup_button, view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { type CodeRefusal, PromoAlreadyRedeemedProps, PromoExpireModalProps } from '@/scanner/rules/scanQRConstants';

const current_screen_name = screenNames.ScanQRCode.ScanQRCode;
const { EnterMiraboPromoCode, MiraboPromoExpired, MiraboPromoAlreadyRedeemed } = popUpNames;

const from = () => ({ 'previous screen name': screenHistory().previousScreen, current_screen_name });

export const reportFooter = (name: string) =>
  click_button({ parameters: { current_screen_name, button_name: `${ButtonNames.SCAN_QR}_${name}` } });

export const reportHelp = () =>
  click_button({ parameters: { current_screen_name, button_name: ButtonNames.SCANQR_EDUCATION } });

export const reportSuppliers = () =>
  click_button({
    parameters: {
      'Button name': ButtonNames.ScanToPay.MerchantList,
      'next screen': screenNames.PayOutbound.PaySuppliersHome,
      current_screen_name,
    },
  });

export const reportPromoEntry = () => {
  view_popup({ parameters: { 'popup name': EnterMiraboPromoCode, ...from() } });
  click_button({ parameters: { 'button name': ButtonNames.ENTER_PROMO_CODE, ...from() } });
};

const pressedIn = (popup: string, button: string) =>
  click_popup_button({ parameters: { 'popup name': popup, 'button name': button, ...from() } });

export const reportPromoSent = () => pressedIn(EnterMiraboPromoCode, ButtonNames.REDEEM_PROMO);
export const reportEntryLeft = () => pressedIn(EnterMiraboPromoCode, ButtonNames.BACK);

/** The pop-up's name in events. Only pop-ups about promos have one, so the others aren't reported. */
const popupOf = (refusal?: CodeRefusal) => {
  if (refusal === PromoExpireModalProps) return MiraboPromoExpired;
  return refusal === PromoAlreadyRedeemedProps ? MiraboPromoAlreadyRedeemed : undefined;
};

export const reportRefusal = (refusal: CodeRefusal) => {
  const popup = popupOf(refusal);
  if (popup) view_popup({ parameters: { 'popup name': popup, ...from() } });
};

export const reportRefusalClosed = (refusal?: CodeRefusal) => {
  const popup = popupOf(refusal);
  if (popup) pressedIn(popup, ButtonNames.CLOSE);
};
