import type { ActivityAction } from '@/contract/records/activity';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import type { DisputedEntry } from '@/wallet/routes';
import type { ProcessedActivity } from './activityDetails';

const { yyyyMmDdHhMmSs, MMMMDDyyyyhhmmA } = dateFormats;

/** Turns an activity about coins into an entry of the coin history, so that the owner can report it. */
export const toCoinEntry = (activity: ProcessedActivity['data'], { parameters }: ActivityAction): DisputedEntry => {
  const { account_id, provider_name, product_offering, txn_date_time_ph, txn_amount, total_amount_paid } = activity;
  const { loyalty_point_id = '', ticket_id } = activity.additional_data;
  const isOut = toNumber(txn_amount) < 0;
  return {
    id: loyalty_point_id,
    accountId: account_id,
    uiHeader: provider_name,
    uiDetails: product_offering,
    created_at_local: formatDate(txn_date_time_ph, yyyyMmDdHhMmSs, MMMMDDyyyyhhmmA),
    [isOut ? 'debit' : 'credit']: total_amount_paid,
    ticketId: String(parameters?.ticket_id || ticket_id || ''),
  };
};
