import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES } from '@/contract/activities';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { slicedShortcutData } from '@/orders/rules/activities/shortcuts';
import { activitiesDashboardSlice } from '@/orders/state/activitiesDashboardSlice';

/** The kinds of activities that this store can have, and the few that have a shortcut. */
export const useShownSubcategories = () => {
  const all = useSelector(activitiesDashboardSlice.selectors.activitiesSubcategories);
  const hasServices = isFeatureEnabled(
    useSelector(featureFlagsSlice.selectors.featureFlags),
    featureFlagKeys.ESERVICES,
  );
  return useMemo(() => {
    const isShown = ({ category }: ActivityCategoryRecord) =>
      hasServices || category !== ACTIVITY_CATEGORY_CAMELCASE_NAMES.myDUridu;
    return { subcategories: all.filter(isShown), shortcuts: all.length ? slicedShortcutData(all).filter(isShown) : [] };
  }, [all, hasServices]);
};
