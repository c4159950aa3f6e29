import { type RefObject, useState } from 'react';
import { select_category } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import type { ActivityCategoryRecord } from '@/contract/records/activity';
import { appEventChannels } from '@/core/events';
import { activityTexts as texts } from '@/orders/activityTexts';
import { ChoiceSheet } from '@/orders/components/list/ChoiceSheet';
import { onPressActivitiesShortcut } from '@/orders/components/navigateToCategorizedActivityList';
import { activitiesTestIds } from '@/orders/testIds';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';

interface ActivitiesCategoryBottomSheetProps {
  bottomSheetRef?: RefObject<BottomSheet | null>;
  activitiesSubcategories: readonly ActivityCategoryRecord[];
  bottomsheetID?: string;
  screenName?: string;
}

const ids = activitiesTestIds.ACTIVITIES_DASHBOARD;

/** Lets the owner choose a kind of activity. The chosen one stays marked until its list opens. */
export const ActivitiesCategoryBottomSheet = ({
  bottomSheetRef,
  activitiesSubcategories,
  bottomsheetID = '',
  screenName = '',
}: ActivitiesCategoryBottomSheetProps) => {
  const [chosen, setChosen] = useState<ActivityCategoryRecord>();
  const confirm = () => {
    if (!chosen?.category) return;
    select_category({
      parameters: {
        'category name': chosen.category,
        'subcategory name': chosen.subcategory ?? '',
        current_screen_name: screenName,
      },
    });
    setChosen(undefined);
    onPressActivitiesShortcut({ subcategory: chosen, isGoBack: true });
  };
  return (
    <ChoiceSheet
      bottomSheetRef={bottomSheetRef}
      opensOn={appEventChannels.SHOW_ACTIVITTY_DASHBOARD_SEE_MORE}
      title={texts.CHOOSE_ACTIVITY}
      choices={activitiesSubcategories}
      chosen={chosen?.label}
      onChoose={setChosen}
      buttonLabel={texts.SHOW_ACTIVITIES}
      onConfirm={confirm}
      popupName={popUpNames.ActivityDashboardSeeMoreActivitiesBottomSheet}
      screenName={screenName}
      ids={{
        title: bottomsheetID + ids.BTMSHEET_HEADER,
        close: bottomsheetID + ids.BTMSHEET_XMARK,
        choice: bottomsheetID + ids.BTMSHEET_ACTIVITY,
        button: bottomsheetID + ids.BTMSHEET_BTN,
      }}
    />
  );
};
