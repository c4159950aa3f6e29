import { ACTIVITIES_PATHS, ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { dispatch } from '@/core/state/store';
import { updateActivitiesDashboard } from '@/orders/state/activitiesDashboardSlice';
import { oneAtATime } from '@/services/requests/oneAtATime';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { getActivities } from './loadActivities';

interface StoredCategories {
  activitiesCategories: ActivityCategoryRecord[];
  activitiesSubCategories: ActivityCategoryRecord[];
}

const key = storageKeys.ACTIVITIES_CATEGORY_SUBCATEGORY_DATA;

/** The kinds of activities that the phone has saved. */
export const storedCategories = (): StoredCategories => ({
  activitiesCategories: [],
  activitiesSubCategories: [],
  ...keyValueStore.getJSONObject<StoredCategories>(key),
});

/** The title of the screen that shows one kind of activity. The titles come from the service. */
export const getActivityScreenTitle = (category?: string) =>
  storedCategories().activitiesCategories.find((known) => category && known.category === category)?.label ??
  appStrings.ACTIVITIES;

const show = ({ activitiesCategories, activitiesSubCategories }: StoredCategories, isFetching: boolean) =>
  dispatch(
    updateActivitiesDashboard({
      activitiesCategories,
      activitiesSubcategories: activitiesSubCategories,
      isFetchingActivitiesCategories: isFetching,
    }),
  );

/** Loads the kinds of activities. The saved kinds are shown until the answer comes, and also if there is no answer. */
export const getActivityCategories = oneAtATime(async () => {
  show(storedCategories(), true);
  try {
    const { data } = await sendSignedIn<{ data?: readonly ActivityCategoryRecord[] } | null>({
      baseURL: envConfig.TRANSACTION_HISTORY_API_BASE_URL,
      path: ACTIVITIES_PATHS.categories,
      params: { include_subcategories: true },
    });
    // If the answer contains no list, `answered` throws, so the saved kinds of activities stay.
    const all = [...answered(data?.data)]
      .sort((one, other) => (one.rank ?? 0) - (other.rank ?? 0))
      .map((record) => ({
        ...record,
        id: record.label || record.subcategory || record.category,
        isActivtiesCategory: !record.subcategory,
      }));
    keyValueStore.set(
      key,
      JSON.stringify({
        activitiesCategories: all.filter(({ subcategory }) => !subcategory),
        activitiesSubCategories: all.filter(({ subcategory }) => subcategory),
      } satisfies StoredCategories),
    );
  } finally {
    show(storedCategories(), false);
  }
});

const { supplierPayments } = ACTIVITY_CATEGORY_CAMELCASE_NAMES;

/**
 * Checks whether the store has ever paid a supplier, and saves the answer. Until the first payment, the app explains
 * how to pay suppliers.
 */
export const checkForPayBoundActivity = async () => {
  if (keyValueStore.getBoolean(storageKeys.HAS_ONE_PAYBOUND_ACTIVITY)) return;
  const { data, templates } = await getActivities({ category: supplierPayments }, { page: 1, limit: 1 });
  if (Object.keys(templates?.[0] ?? {})[0] !== supplierPayments) return;
  const hasPaid = Boolean(data?.length);
  keyValueStore.set(storageKeys.HAS_ONE_PAYBOUND_ACTIVITY, hasPaid);
  if (hasPaid) keyValueStore.set(storageKeys.PAY_SUPPLIER_EDUCATION_SHOW_COUNTER, 3);
};
