import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';

const marks = [
  storageKeys.IS_DONE_FIRST_APP_ORDER,
  storageKeys.ORDER_TRACK_ACCOUNT,
  storageKeys.ORDER_TRACK_MY_ORDERS,
  storageKeys.ORDER_TRACK_MY_FIRST_ORDER_TRANSACTION,
  storageKeys.ORDER_TRACK_ORDER_STATUSES,
  storageKeys.ORDER_TRACK_SHOW_ORDER_SUMMARY,
  storageKeys.ORDER_TRACK_CANCEL_ORDER,
  storageKeys.ORDER_TRACK_NEED_HELP,
  storageKeys.ORDER_TRACK_REPORT_AN_ISSUE,
  storageKeys.ORDER_TRACK_SEE_STATUS_OF_AN_ISSUE,
  storageKeys.ORDER_TRACK_ACTIVITIES,
];

/** Makes the tips about tracking an order appear again, for the first order of a new store. */
export const resetOrderToolTips = () => keyValueStore.multiSet(marks.map((mark) => [mark, '']));
