import type { RefObject } from 'react';
import { appStrings } from '@/core/appStrings';
import { RedeemRewards } from '@/rewards/storeRewards/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';

interface RedeemRewardBottomSheetProps {
  sheetRef: RefObject<BottomSheet | null>;
  onPrimaryBtnPress: () => void;
  onSecondaryBtnPress: () => void;
}

/** Asks if the owner wants to get the reward now, because the time to use it starts at once. */
export const RedeemRewardBottomSheet = ({
  sheetRef,
  onPrimaryBtnPress,
  onSecondaryBtnPress,
}: RedeemRewardBottomSheetProps) => (
  <FittingSheet
    sheetRef={sheetRef}
    title={RedeemRewards.bottomSheet.header}
    text={RedeemRewards.bottomSheet.message}
    testID="redeem-reward-sheet"
  >
    <LargeButton label={appStrings.YES} onPress={onPrimaryBtnPress} buttonTestID="redeem-reward-yes-btn" />
    <LargeButton isPlain label={appStrings.NO} onPress={onSecondaryBtnPress} buttonTestID="redeem-reward-no-btn" />
  </FittingSheet>
);
