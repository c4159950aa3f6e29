import type { RefObject } from 'react';
import { appStrings } from '@/core/appStrings';
import { texts } from '@/rewards/storeRewards/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';

interface RedeemRewardBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  onPrimaryBtnPress: () => void;
  onSecondaryBtnPress: () => void;
}

/** Asks before the time of a reward begins to run. */
export const RedeemRewardBottomSheet = ({
  sheetRef,
  onPrimaryBtnPress,
  onSecondaryBtnPress,
}: RedeemRewardBottomSheetProps) => (
  <FittingSheet
    sheetRef={sheetRef}
    title={texts.REDEEM_REWARDS_BTM_SHEET_HEADER}
    text={texts.REDEEM_REWARDS_BTM_SHEET_MESSAGE}
    testID="redeem-reward-sheet"
  >
    <LargeButton label={appStrings.YES} onPress={onPrimaryBtnPress} buttonTestID="redeem-reward-yes-btn" />
    <LargeButton isPlain label={appStrings.NO} onPress={onSecondaryBtnPress} buttonTestID="redeem-reward-no-btn" />
  </FittingSheet>
);
