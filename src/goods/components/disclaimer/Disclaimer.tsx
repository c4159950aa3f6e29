import { useRef } from 'react';
import { View } from 'react-native';
import { click_button, close_popup, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { CategoryRecord } from '@/contract/records/category';
import { isEmpty } from '@/core/values/isEmpty';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { getID } from '@/ui/testIds';
import { DisclaimerBottomSheet } from './DisclaimerBottomSheet';
import { DisclaimerInfo } from './DisclaimerInfo';

interface DisclaimerProps {
  /** The name as the owner sees it. */
  categoryName: string;
  screenName?: string;
  disclaimer?: CategoryRecord['disclaimer'];
  testId?: string;
}

const popup_name = popUpNames.Disclaimer.HRP_Bottom_Sheet;

/** A notice about a category. If a part of the notice is missing, nothing is shown. */
export const Disclaimer = ({
  categoryName = '',
  screenName: current_screen_name,
  disclaimer = {},
  testId = '',
}: DisclaimerProps) => {
  const sheet = useRef<BottomSheet>(null);
  if (!disclaimer?.info || Object.values(disclaimer).some(isEmpty)) return null;
  const hasSheet = Boolean(disclaimer.header && disclaimer.description);

  const press = () => {
    const time_stamp = getCurrentTime();
    if (hasSheet) {
      showBottomSheetByRef(sheet);
      view_popup({ parameters: { time_stamp, popup_name, current_screen_name } });
    }
    const button_name = `HRB_CATEG${categoryName.replace(/\s/g, '').toUpperCase()}_BUTTON`;
    click_button({ parameters: { button_name, time_stamp, current_screen_name } });
  };
  const close = () => {
    closeBottomSheetByRef(sheet);
    close_popup({ parameters: { time_stamp: getCurrentTime(), popup_name, current_screen_name } });
  };
  const understand = () => {
    closeBottomSheetByRef(sheet);
    const button_name = ButtonNames.Disclaimer.I_UNDERSTAND_BUTTON;
    click_button({ parameters: { button_name, time_stamp: getCurrentTime() } });
  };
  return (
    <View {...getID(testId)}>
      <DisclaimerInfo info={disclaimer.info} onPress={press} />
      {hasSheet && (
        <DisclaimerBottomSheet
          ref={sheet}
          disclaimer={disclaimer}
          onBackgroundClose={close}
          onIunderstandPress={understand}
        />
      )}
    </View>
  );
};
