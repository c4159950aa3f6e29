import { generateFBEventRequiredParams, postFbEvent } from '@/analytics/destinations/facebook';
import { check_out } from '@/analytics/events/cart';
import { click_button, click_popup_button, view_popup } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/analyticsNames';
import { ButtonNames } from '@/contract/buttonNames';
import type { FormField } from '@/contract/records/eService';
import type { Payee } from '@/contract/records/payment';
import { screenNames } from '@/contract/screenNames';
import { fieldsLeftBlank } from '@/eservices/bills/rules/billEntry';
import { fetchBillerAmount } from '@/eservices/rules/billForm';
import { ESERVICE_MERCHANT_DATA } from '@/eservices/rules/eServiceMerchantData';

const current_screen_name = screenNames.BillerPaymentActivity;
const use_case = ESERVICE_MERCHANT_DATA.billers.USE_CASE.DEFAULT;
const popup_name = popUpNames.ConfirmEservDetails;

export const reportBillCheckout = ({ id, name }: Payee, fields: readonly FormField[]) => {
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

export const reportConfirmSheet = ({ short_name, name }: Payee, screen: string = current_screen_name) =>
  view_popup({ parameters: { popup_name, use_case, provider: short_name || name, current_screen_name: screen } });

export const reportConfirmButton = ({ short_name, name }: Payee, button_name: string, popup_button_type: string) =>
  click_popup_button({
    parameters: {
      ...{ popup_name, button_name, popup_button_type, use_case },
      provider: short_name || name,
      current_screen_name,
    },
  });
