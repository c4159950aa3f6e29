import type { RefObject } from 'react';
import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { challengeTestIds as ids } from '@/rewards/challenge/testIds';
import { challengeTexts as texts } from '@/rewards/challenge/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { RewardSheet } from './RewardSheet';

interface ValuroFailureBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  onClose?: () => void;
}

const prefix = ids.WEEKLY_CHALLENGE_REWARD_BOTTOM_SHEET_PREFIX;

/** Tells the owner that this week had no reward. */
export const ValuroFailureBottomSheet = ({ sheetRef, onClose }: ValuroFailureBottomSheetProps) => {
  const close = () => {
    const current_screen_name = screenNames.ValuroWeeklyChallenge;
    const about = { popup_name: popUpNames.ValuroNoReward, button_name: ButtonNames.Valuro.CLOSE };
    click_popup_button({ parameters: { ...about, current_screen_name } });
    closeBottomSheetByRef(sheetRef);
    onClose?.();
  };
  return (
    <RewardSheet
      sheetRef={sheetRef}
      maxHeight={415}
      title={texts.NO_REWARD_BTM_SHEET_TITLE}
      text={texts.NO_REWARD_BTM_SHEET_DESC}
      onClose={close}
      testID={prefix}
    >
      <LargeButton
        label={appStrings.CLOSE}
        onPress={close}
        buttonStyles={{ alignSelf: 'stretch', marginTop: 20 }}
        buttonTestID={prefix + ids.CLOSE_BTN}
      />
    </RewardSheet>
  );
};
