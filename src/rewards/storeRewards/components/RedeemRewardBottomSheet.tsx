import type { Ref } from 'react';
import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { texts } from '@/rewards/storeRewards/texts';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { LargeButton } from '@/ui/components/LargeButton';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RedeemRewardBottomSheetProps {
  ref: Ref<BottomSheet>;
  onPrimaryBtnPress: () => void;
  onSecondaryBtnPress: () => void;
}

/** Asks before the time of a reward begins to run. */
export const RedeemRewardBottomSheet = ({
  ref,
  onPrimaryBtnPress,
  onSecondaryBtnPress,
}: RedeemRewardBottomSheetProps) => {
  const styles = useStyles();
  return (
    <ZTBottomSheet ref={ref} maxHeight={248}>
      <View style={styles.content}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.REDEEM_REWARDS_BTM_SHEET_HEADER}
        </Text>
        <Text style={styles.text}>{texts.REDEEM_REWARDS_BTM_SHEET_MESSAGE}</Text>
        <LargeButton label={appStrings.YES} onPress={onPrimaryBtnPress} buttonTestID="redeem-reward-yes-btn" />
        <LargeButton isPlain label={appStrings.NO} onPress={onSecondaryBtnPress} buttonTestID="redeem-reward-no-btn" />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  content: { paddingTop: 8, paddingHorizontal: 14 },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 28, color: theme.textHigh },
  text: { ...Typography.regularText, marginBottom: 16, fontSize: 13, lineHeight: 22, color: theme.textMid },
}));
