import { sender } from './sender';

/** @public */
export const view_tokara_overview = sender('VIEW_TOKARA_OVERVIEW', 'FB_MOBILE_CONTENT_VIEW');
export const tap_refresh = sender('TAP_TO_REFRESH');
export const pull_refresh = sender('PULL_TO_REFRESH');

/** @public */
export const select_tokara_topup_category = sender('SELECT_TOKARA_TOPUP_CATEGORY');
export const select_tokara_topup_option = sender('SELECT_TOKARA_TOPUP_OPTION');
export const enter_tokara_topup_amount = sender('ENTER_TOKARA_TOPUP_AMOUNT');
export const confirm_tokara_topup = sender('CONFIRM_TOKARA_TOPUP');
export const request_topup = sender('REQUEST_TOPUP');

export const select_bank_account = sender('SELECT_BANK_ACCOUNT');
export const topup_with_linked_bank = sender('TOPUP_WITH_LINKED_BANK');
export const link_bank_account = sender('LINK_BANK_ACCOUNT');
export const confirm_full_name = sender('CONFIRM_FULL_NAME');
export const pay_using_bank = sender('PAY_USING_BANK');

export const view_credit_bill = sender('VIEW_CREDIT_BILL');
export const engage_with_bill_breakdown = sender('ENGAGE_WITH_BILL_BREAKDOWN');
export const view_all_ledrabills = sender('VIEW_ALL_LEDRA_BILLS');

export const use_paysupplier = sender('USE_PAYSUPPLIER');
