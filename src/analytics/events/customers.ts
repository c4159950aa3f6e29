import { sender } from './sender';

export const suki_search_keyword = sender('SUKI_SEARCH_KEYWORD');
export const add_suki_contact = sender('ADD_SUKI_CONTACT');
export const select_suki_contact = sender('SELECT_SUKI_CONTACT');
export const enter_customer_details = sender('ENTER_CUSTOMER_DETAILS');
export const finish_add_suki = sender('FINISH_ADD_SUKI');
export const save_suki = sender('SAVE_SUKI');
export const save_suki_credit_transaction = sender('SAVE_SUKI_CREDIT_TRANSACTION');
export const view_suki_transaction_history = sender('VIEW_SUKI_TRANSACTION_HISTORY');
export const view_suki_lista_transaction = sender('VIEW_SUKI_LISTA_TRANSACTION');
export const edit_suki_lista_transaction = sender('EDIT_SUKI_LISTA_TRANSACTION');
export const save_suki_lista_changes = sender('SAVE_SUKI_LISTA_CHANGES');
