import { ACTIVITIES_PATHS, ACTIVITY_FILTER_FIELDS } from '@/contract/activities';
import type { ActivityRecord, ActivityTemplate } from '@/contract/records/activity';
import { envConfig } from '@/core/settings/envConfig';
import { toListed } from '@/orders/rules/activities/activityRows';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

interface ActivitiesAnswer {
  data?: readonly ActivityRecord[] | null;
  /** Each entry contains the template of one category, with the category's name as its key. */
  templates?: readonly Readonly<Record<string, ActivityTemplate>>[] | null;
}

export interface ActivitiesRequest {
  /** Loads only this category. Without it, all categories are loaded. */
  category?: string | null;
  /** The text of a filter. Only activities that match it are loaded. */
  searchText?: string | null;
  filterType?: string | null;
}

export const getActivities = async (
  { category, searchText, filterType }: ActivitiesRequest,
  { page, limit }: { page: number; limit: number },
): Promise<ActivitiesAnswer> => {
  const answer = await sendSignedIn<ActivitiesAnswer | null>({
    baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
    path: ACTIVITIES_PATHS.activities,
    params: {
      page,
      limit,
      category: category || undefined,
      [ACTIVITY_FILTER_FIELDS.searchText]: searchText || undefined,
      [ACTIVITY_FILTER_FIELDS.filterType]: filterType || undefined,
    },
  });
  return answered(answer.data);
};

/** Loads one page of activities, ready to be shown. */
export const loadActivities = async (request: ActivitiesRequest, place: { page: number; limit: number }) => {
  const { data, templates } = await getActivities(request, place);
  const byCategory: Record<string, ActivityTemplate> = Object.assign({}, ...(templates ?? []));
  return (data ?? []).map((activity) => toListed({ ...activity, templates: byCategory[activity.category ?? ''] }));
};
