import { generateFBEventRequiredParams, postFbEvent } from '@/analytics/destinations/facebook';
import { TRANSACTION_STATUS } from '@/contract/transactions';
import { toNumber } from '@/core/values/numbers';
import { type EventCall, send, sender } from './sender';

type Purchase = { id?: string | number; product_id?: string | number; amount?: number | string };

/** The data that Facebook needs about the purchase of a single item. */
const purchaseOf = (id: string | number | undefined, { amount }: Purchase) => ({
  ...generateFBEventRequiredParams({ fbContent: [{ id, quantity: 1 }], fbContentIDs: [id] }),
  _valueToSum: toNumber(amount),
});

export const selects_from_all_services = sender('SELECTS_FROM_ALL_SERVICES', 'FB_MOBILE_CONTENT_VIEW');
/** @public */
export const select_from_featured_services = sender('SELECT_FROM_FEATURED_SERVICES', 'FB_MOBILE_CONTENT_VIEW');
export const select_online_shopping_merchant = sender('SELECT_ONLINE_SHOPPING_MERCHANT', 'FB_MOBILE_ADD_TO_CART');

export const start_telco_transaction = sender('START_TELCO_TRANSACTION');
export const enter_customer_number_telco = sender('ENTER_CUSTOMER_NUMBER_TELCO');
export const view_eserv_sku = sender('VIEW_ESERV_SKU');
export const select_all_telco_sku = ({ parameters = {} }: EventCall = {}) => {
  const { id } = parameters as Purchase;
  const record = {
    _valueToSum: toNumber((parameters as Purchase).amount),
    ...parameters,
    ...(id && generateFBEventRequiredParams({ fbContent: [{ id, quantity: 1 }], fbContentIDs: [id] })),
  };
  send('SELECT_ALL_TELCO_SKU', parameters);
  postFbEvent('fb_mobile_content_view', record);
  postFbEvent('fb_mobile_add_to_cart', record);
};

export const start_bills_pay_transaction = sender('START_BILLS_PAY_TRANSACTION');
export const click_biller = sender('CLICK_BILLER');
export const connect_to_biller = sender('CONNECT_TO_BILLER');
export const submit_form = sender('SUBMIT_FORMS');
export const send_receipt = sender('SEND_RECEIPT');

export const start_gcash_transaction = sender('START_GCASH_TRANSACTION');
export const enter_cashin_amount = sender('ENTER_CASHIN_AMOUNT');
export const enter_gcash_amount = ({ parameters = {} }: EventCall = {}) => {
  send('ENTER_GCASH_AMOUNT', parameters);
  postFbEvent('fb_mobile_add_to_cart', {
    ...parameters,
    ...purchaseOf((parameters as Purchase).id, parameters),
  });
};

export const confirm_eserv_order = sender('CONFIRM_ESERV_ORDER', 'FB_MOBILE_INITIATED_CHECKOUT');
export const use_eserv_ledra = sender('USE_ESERV_LEDRA', 'FB_MOBILE_INITIATED_CHECKOUT');
export const use_eserv_tokara = sender('USE_ESERV_TOKARA', 'FB_MOBILE_INITIATED_CHECKOUT');

const selectionDelay = 500;
const later = (sendEvent: (call?: EventCall) => void) => (call?: EventCall) => {
  setTimeout(() => sendEvent(call), selectionDelay);
};
/** @public */
export const select_eserv_tokara = later(sender('SELECT_ESERV_TOKARA'));
/** @public */
export const select_eserv_ledra = later(sender('SELECT_ESERV_LEDRA'));

export const processing_eserv_transaction = sender('PROCESSING_ESERV_TRANSACTION');
/** A credit bill reports its status by name. Other services report `true` if the payment was made or is on its way. */
const paidStatuses: readonly string[] = ['true', TRANSACTION_STATUS.SUCCESSFUL, TRANSACTION_STATUS.PROCESSING];
export const finish_eserv_transaction = ({ parameters = {} }: EventCall = {}) => {
  const { clicked_on_retry, ...record } = parameters as Purchase & Record<string, unknown>;
  send('FINISH_ESERV_TRANSACTION', parameters);
  // Advertisers count this event as a purchase, so they must not get it for a failed payment.
  const { eserv_transaction_status: status = true } = record;
  if (!paidStatuses.includes(String(status))) return;
  postFbEvent('fb_mobile_purchase', { ...record, ...purchaseOf(record.product_id, record) });
};

export const view_express_packages = sender('VIEW_EXPRESS_PACKAGES');
export const start_padala_transaction = sender('START_PADALA_TRANSACTION');

export const start_remittance_transaction = sender('START_REMITTANCE_TRANSACTION');
export const select_remittance_group = sender('SELECT_REMITTANCE_GROUP');
export const select_remittance_subgroup = sender('SELECT_REMITTANCE_SUBGROUP');
export const select_remittance_type = sender('SELECT_REMITTANCE_TYPE');
export const partner_selection = sender('PARTNER_SELECTION');
export const enter_remittance_fields = sender('ENTER_REMITTANCE_FIELDS');
export const enter_sender_id = sender('ENTER_SENDER_ID');
export const submit_sender_id = sender('SUBMIT_SENDER_ID');
export const enter_receiver_id = sender('ENTER_RECEIVER_ID');
export const submit_receiver_id = sender('SUBMIT_RECEIVER_ID');
export const enter_signature = sender('ENTER_SIGNATURE');
export const submit_signature = sender('SUBMIT_SIGNATURE');
export const finalized_amount = sender('FINALIZED_AMOUNT');
export const confirm_remittance_order = sender('CONFIRM_REMITTANCE_ORDER', 'FB_MOBILE_INITIATED_CHECKOUT');
