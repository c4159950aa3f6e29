import { useState } from 'react';
import { select_filter } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import type { ActivityFilter } from '@/contract/records/activity';
import { appEventChannels, useAppEventListener } from '@/core/events';
import { dispatch } from '@/core/state/store';
import { activityTexts as texts } from '@/orders/activityTexts';
import { updateActivitiesDashboard } from '@/orders/state/activitiesDashboardSlice';
import { activitiesTestIds } from '@/orders/testIds';
import { ChoiceSheet } from './ChoiceSheet';

interface FilterSheetProps {
  filterList: readonly ActivityFilter[];
  bottomSheetID?: string;
  screenName?: string;
  activityFilterLabel?: string | null;
}

const ids = activitiesTestIds.ACTIVITIES_LIST;

/** Lets the owner filter the list of activities. */
export const ActivitiesListSubCategoriesBottomSheet = ({
  filterList,
  bottomSheetID = '',
  screenName = '',
  activityFilterLabel,
}: FilterSheetProps) => {
  const [chosen, setChosen] = useState<ActivityFilter>();
  // When the sheet opens again, forget a choice that the owner hasn't confirmed. It may be from another list.
  useAppEventListener({
    eventName: appEventChannels.SHOW_ACTIVITY_LIST_SUBCATEGORIES,
    callBack: () => setChosen(undefined),
  });
  const apply = () => {
    select_filter({
      parameters: { filter: chosen?.label ?? activityFilterLabel ?? null, current_screen_name: screenName },
    });
    if (!chosen) return;
    setChosen(undefined);
    dispatch(
      updateActivitiesDashboard({
        activityListSubcategory: null,
        activityListFilter: chosen.search_str || null,
        activityFilterType: chosen.filter_type ?? null,
        activityFilterLabel: chosen.label ?? null,
      }),
    );
  };
  return (
    <ChoiceSheet
      opensOn={appEventChannels.SHOW_ACTIVITY_LIST_SUBCATEGORIES}
      title={texts.CHOOSE_FILTER}
      choices={filterList}
      chosen={chosen?.label ?? activityFilterLabel ?? ''}
      onChoose={setChosen}
      buttonLabel={texts.APPLY_FILTER}
      onConfirm={apply}
      popupName={popUpNames.ActivityListFilterBottomSheet}
      screenName={screenName}
      ids={{
        title: bottomSheetID + ids.BTMSHEET_HEADER,
        close: bottomSheetID + ids.BTMSHEET_XMARK,
        choice: bottomSheetID + ids.BTMSHEET_ORDERS,
        button: bottomSheetID + ids.BTMSHEET_BTN,
      }}
    />
  );
};
