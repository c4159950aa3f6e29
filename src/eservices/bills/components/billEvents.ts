import { generateFBEventRequiredParams, postFbEvent } from '@/analytics/destinations/facebook';
import { check_out } from '@/analytics/events/cart';
import { confirm_eserv_order, send_receipt } from '@/analytics/events/eservices';
import { click_button, click_popup_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ReceiptOption } from '@/contract/records/biller';
import type { FormField } from '@/contract/records/form';
import type { Payee } from '@/contract/records/payment';
import { fieldsLeftBlank } from '@/eservices/bills/rules/billEntry';
import { fetchBillerAmount } from '@/eservices/rules/billForm';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';

const current_screen_name = screenNames.BillerPaymentActivity;
const { LEANPLUM_ESERVICE_NAME: service, USE_CASE } = ESERVICE_MERCHANT_DATA.billers;
const use_case = USE_CASE.DEFAULT;
const popup_name = popUpNames.ConfirmEservDetails;

export const logCheckoutEvent = ({ id, name }: Payee, fields: readonly FormField[]) => {
  const about = { chosen_biller: name, current_screen_name, 'fields left blank': fieldsLeftBlank(fields), use_case };
  postFbEvent('fb_mobile_add_to_cart', {
    ...about,
    'Screen Name': current_screen_name,
    ...generateFBEventRequiredParams({ fbContent: [{ id, quantity: 1 }], fbContentIDs: [id] }),
    _valueToSum: fetchBillerAmount(fields),
  });
  check_out({ parameters: about });
  click_button({ parameters: { button_name: ButtonNames.CHECK_OUT, provider: name, use_case, current_screen_name } });
};

export const reportTooFewCoins = () =>
  view_popup({ parameters: { popup_name: popUpNames.NOT_ENOUGH_BALANCE_TOKARA, use_case, current_screen_name } });

export const reportConfirmSheet = ({ short_name, name }: Payee, screen: string = current_screen_name) =>
  view_popup({ parameters: { popup_name, use_case, provider: short_name || name, current_screen_name: screen } });

export const logClickPopUpButtonEvent = (
  { short_name, name }: Payee,
  button_name: string,
  popup_button_type: string,
  screen: string = current_screen_name,
) =>
  click_popup_button({
    parameters: {
      'Popup Name': popup_name,
      'Button Name': button_name,
      popup_button_type,
      use_case,
      provider: short_name || name,
      current_screen_name: screen,
    },
  });

/** Reports which receipts the owner has chosen. Call it after the owner has confirmed the bill. */
export const reportReceipts = ({ short_name, name }: Payee, options: readonly ReceiptOption[], bill: number) => {
  const about = { service, use_case, current_screen_name: screenNames.SendReceiptScreen };
  const provider = short_name || name;
  const output = options.map(({ comms_type, selected }) => (selected ? comms_type : '')).join('|');
  send_receipt({ parameters: { ...about, output } });
  click_button({ parameters: { ...about, provider, button_name: ButtonNames.CONFIRM_AND_CONTINUE } });
  confirm_eserv_order({ parameters: { ...about, provider, 'order details': bill } });
};
