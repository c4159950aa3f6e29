import { PIMORAS_DISPUTES } from '@/contract/coins';
import { toUnixDate } from '@/core/values/dates';
import { texts } from '@/wallet/coins/texts';
import type { DisputedEntry } from '@/wallet/routes';

/** The reasons for reporting an entry. An owner who chooses "other" writes the reason. */
export const reasons = [
  { id: 1, type: texts.I_DID_NOT_DO_THIS_TRANSACTION },
  { id: 2, type: texts.WRONG_AMOUNT_SENT },
  { id: 3, type: texts.DUPLICATE_TRANSACTION },
  { id: 4, type: texts.TRANSACTION_DID_NOT_PROCESS },
  { id: 5, type: texts.OTHER },
] as const;
export const OTHER_REASON = 5;

export const disputeForm = ({ accountId, id }: DisputedEntry, message: string) => {
  const form = new FormData();
  form.append('type', PIMORAS_DISPUTES);
  form.append(
    'data',
    JSON.stringify({ account_id: accountId, loyalty_point_id: id || Math.floor(toUnixDate()), message }),
  );
  return form;
};
