import type { ActivityRecord } from '@/contract/records/activity';
import { dateFormats } from '@/core/values/dateFormats';
import { toUtcDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { activityTexts as texts } from '@/orders/activityTexts';
import { activityAmounts, type CardStatus, getStatusNudgeColors, jsonParseAdditionalData } from './activityCard';

/** An activity with the content of its card. This is prepared once, and not each time the card is drawn. */
export interface ListedActivity extends ActivityRecord, CardStatus {
  /** For an order, this is the id of the whole order. */
  order_id?: string;
  /** The date above the activity in the list. */
  day: string;
  time: string;
  amount: string;
  /** Says how much is left to pay at the door. It is set only if a part of the order is already paid. */
  due?: string;
}

/** The date above the activities of one day. */
export interface ActivitySection {
  id: string;
  label: string;
  type: 'section-header';
}

export type ActivityRow = ListedActivity | ActivitySection;

export const isSection = (row: ActivityRow): row is ActivitySection => 'type' in row && row.type === 'section-header';

/** This service may send numbers as the ids of orders. The service of orders accepts only texts. */
const toText = (id: unknown) => (id ? String(id) : undefined);

export const toListed = (activity: ActivityRecord): ListedActivity => {
  const { txn_date_time_ph: moment, txn_amount } = activity;
  const { total, due } = activityAmounts(activity);
  return {
    ...activity,
    ...getStatusNudgeColors(activity),
    order_id: toText(jsonParseAdditionalData(activity).order_id),
    merchant_order_id: toText(activity.merchant_order_id),
    user_reference_no: toText(activity.user_reference_no),
    day: moment ? toUtcDate(moment, dateFormats.ddddMMMMDDyyyyy) : '',
    time: moment ? toUtcDate(moment, dateFormats.MMMDhmmA) : '',
    // Coins that the store has spent have a negative amount.
    amount: getFormattedPesos(toNumber(txn_amount) < 0 ? -Math.abs(total) : total),
    due: due === undefined ? undefined : due ? texts.STILL_TO_PAY(getFormattedPesos(due)) : texts.PAID,
  };
};

/** Adds a date before the activities of each day. */
export const groupActivityListByTxnDate = (activityList: readonly ListedActivity[]): ActivityRow[] => {
  const days = new Map<string, ListedActivity[]>();
  for (const activity of activityList) {
    const ofDay = days.get(activity.day);
    if (ofDay) ofDay.push(activity);
    else days.set(activity.day, [activity]);
  }
  return [...days].flatMap(([day, ofDay]): ActivityRow[] =>
    day ? [{ id: day, label: day, type: 'section-header' }, ...ofDay] : ofDay,
  );
};
