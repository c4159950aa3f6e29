import { ACTIVITIES_PATHS } from '@/contract/activities';
import type { ActivityRecord } from '@/contract/records/activity';
import { envConfig } from '@/core/settings/envConfig';
import { sendWithRawAnswer } from '@/services/requests/sendSignedIn';

/**
 * Looks up a sale in the store's history, by the reference of its payment. Returns nothing if there is no such sale,
 * and an empty record if the search fails.
 */
export const findSale = async (user_reference_no: string): Promise<ActivityRecord | undefined> => {
  const { data } = await sendWithRawAnswer<{ data?: ActivityRecord }>({
    baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
    path: ACTIVITIES_PATHS.activity,
    params: { user_reference_no },
  });
  return data.success === false || !data.data ? {} : data.data.data;
};
