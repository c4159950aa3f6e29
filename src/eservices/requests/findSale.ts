import { ACTIVITIES_PATHS } from '@/contract/activities';
import type { ActivityRecord } from '@/contract/records/activity';
import { envConfig } from '@/core/settings/envConfig';
import { sendUnjudged } from '@/services/requests/sendSignedIn';

/**
 * What a store has sold, by the payment's reference, for services that can't be asked themselves. Nothing when its
 * history has no such sale; an empty record when it couldn't tell.
 */
export const findSale = async (user_reference_no: string): Promise<ActivityRecord | undefined> => {
  const { data } = await sendUnjudged<{ data?: ActivityRecord }>({
    baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
    path: ACTIVITIES_PATHS.activity,
    params: { user_reference_no },
  });
  return data.success === false || !data.data ? {} : data.data.data;
};
