import { postFbEvent } from '@/analytics/destinations/facebook';
import { isRefusedOrder, type Parameters } from '@/analytics/parameters';
import { toNumber } from '@/core/values/numbers';
import { send, sender, triggerHook } from './sender';

export const select_cod_option = sender('SELECT_COD_OPTION');
export const select_tokara_option = sender('SELECT_TOKARA_OPTION');
export const select_credit_card_option = sender('SELECT_CREDIT_CARD_OPTION');
export const select_paylater_option = sender('SELECT_PAYLATER_OPTION');
export const usePayLater = triggerHook('runUsePaylaterEvent', sender('USE_PAYLATER'));
export const useTokara = triggerHook('runUseTokaraEvent', sender('USE_TOKARA'));
export const confirm_payment_details = sender('CONFIRM_PAYMENT_DETAILS');

interface OrderCall {
  parameters?: Parameters;
}

export const place_order = ({ parameters = {} }: OrderCall = {}) => {
  send('PLACE_ORDER', parameters);
  if (isRefusedOrder(parameters)) return;
  postFbEvent('fb_mobile_purchase', {
    ...parameters,
    fb_content_type: 'product',
    _valueToSum: toNumber(parameters['Total Order Size']),
  });
};

export const fmcgPlaceOrder = ({ parameters = {} }: OrderCall = {}) =>
  send('FMCG_PLACE_ORDER', parameters, isRefusedOrder(parameters) ? undefined : 'FB_MOBILE_ADD_TO_WISHLIST');

export const view_delivery_dates = sender('VIEW_DELIVERY_DATES');
export const confirm_for_delivery = sender('CONFIRM_FOR_DELIVERY');
export const start_del_date_reservation = sender('START_DEL_DATE_RESERVATION');
export const expired_del_date_reservation = sender('EXPIRED_DEL_DATE_RESERVATION');

export const view_my_orders = triggerHook('runViewMyOrdersEvent', () =>
  send('VIEW_MY_ORDERS', { current_screen_name: 'OrderHistoryActivity' }),
);

interface OrderFields {
  order_status?: unknown;
  order_id?: unknown;
  merchant_id?: unknown;
  current_screen_name?: string;
}

export const view_my_order_details = triggerHook(
  'runViewOrderDetails',
  ({
    order_status = '',
    order_id = '',
    merchant_id = '',
    current_screen_category = '',
    screen_name,
    current_screen_name,
  }: OrderFields & { current_screen_category?: unknown; screen_name?: string } = {}) =>
    send('VIEW_MY_ORDER_DETAILS', {
      order_status,
      order_id,
      merchant_id,
      current_screen_category,
      current_screen_name: [screen_name, current_screen_name].find((name) => name?.trim()) ?? 'OrderInvoiceActivity',
    }),
);

export const useInitiateCancelOrder = triggerHook(
  'runInitiateCancelOrder',
  ({ order_status = '', order_id = '', merchant_id = '', current_screen_name }: OrderFields = {}) =>
    send('INITIATE_CANCEL_ORDER', { order_status, order_id, merchant_id, current_screen_name }),
);
export const useConfirmCancelOrder = triggerHook('runConfirmCancelOrder', sender('CONFIRM_CANCEL_ORDER'));

export const report_order_issue = sender('REPORT_ORDER_ISSUE');
export const view_status_of_order_issue = sender('VIEW_STATUS_OF_ORDER_ISSUE');
