import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';

const {
  IS_DONE_FIRST_APP_ORDER,
  ORDER_TRACK_ACCOUNT,
  ORDER_TRACK_MY_ORDERS,
  ORDER_TRACK_MY_FIRST_ORDER_TRANSACTION,
  ORDER_TRACK_ORDER_STATUSES,
  ORDER_TRACK_SHOW_ORDER_SUMMARY,
  ORDER_TRACK_CANCEL_ORDER,
  ORDER_TRACK_NEED_HELP,
  ORDER_TRACK_REPORT_AN_ISSUE,
  ORDER_TRACK_SEE_STATUS_OF_AN_ISSUE,
  ORDER_TRACK_ACTIVITIES,
} = storageKeys;

const marks = [
  IS_DONE_FIRST_APP_ORDER,
  ORDER_TRACK_ACCOUNT,
  ORDER_TRACK_MY_ORDERS,
  ORDER_TRACK_MY_FIRST_ORDER_TRANSACTION,
  ORDER_TRACK_ORDER_STATUSES,
  ORDER_TRACK_SHOW_ORDER_SUMMARY,
  ORDER_TRACK_CANCEL_ORDER,
  ORDER_TRACK_NEED_HELP,
  ORDER_TRACK_REPORT_AN_ISSUE,
  ORDER_TRACK_SEE_STATUS_OF_AN_ISSUE,
  ORDER_TRACK_ACTIVITIES,
];

/** Makes the tips about tracking an order appear again, for the first order of a new store. */
export const resetOrderToolTips = () => keyValueStore.multiSet(marks.map((mark) => [mark, '']));
