import { ACTIVITIES_PATHS } from '@/contract/activities';
import { telcoStatusCodes } from '@/contract/eServiceCodes';
import type { ActivityRecord } from '@/contract/records/activity';
import { STATUS_TYPES } from '@/contract/transactions';
import { envConfig } from '@/core/settings/envConfig';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';

/**
 * Looks up a sale in the store's history, by the reference of its payment. Returns nothing if there is no such sale,
 * and an empty record if the search fails. The history says "SUCCESS" where the answer to a payment says "SUCCESSFUL".
 */
export const findSale = async (user_reference_no: string): Promise<ActivityRecord | undefined> => {
  const { data } = await sendWithRawAnswer<{ data?: ActivityRecord }>({
    baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
    path: ACTIVITIES_PATHS.activity,
    params: { user_reference_no },
  });
  if (data.success === false || !data.data) return {};
  const sale = data.data.data;
  const status = sale?.app_status?.toUpperCase();
  return sale && { ...sale, app_status: status === STATUS_TYPES.SUCCESS ? telcoStatusCodes.STATUS_SUCCESSFUL : status };
};
