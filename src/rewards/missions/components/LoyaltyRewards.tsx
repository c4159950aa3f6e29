import { Text, useWindowDimensions, View, type ViewProps } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { tier } from '@/contract/records/loyalty';
import { redirect } from '@/core/links';
import { texts } from '@/rewards/missions/texts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { RewardPicture } from './RewardPicture';

interface LoyaltyRewardsProps {
  onComponentLayout: (isRewards: boolean) => ViewProps['onLayout'];
  rewardLabel?: string;
  /** The link that the button opens. */
  rewardRedirect?: string;
  code?: string;
}

/** The reward of a tier, with a button that opens it. */
export const LoyaltyRewards = ({ onComponentLayout, rewardLabel, rewardRedirect, code }: LoyaltyRewardsProps) => {
  const styles = useStyles();
  const width = Math.min(useWindowDimensions().width, 480);
  const open = () => {
    click_button({ parameters: { 'Button Name': rewardLabel, current_screen_name: 'MyLoyaltyStatus' } });
    setTTIStartTime({ key: storageKeys.TTI_START_MY_INSURANCE });
    redirect({ redirect_to: rewardRedirect });
  };
  return (
    <View onLayout={onComponentLayout(true)}>
      <View style={styles.heading}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.REREZIR_REWARDS}
        </Text>
        <ZTButton
          label={rewardLabel}
          isVisible={Boolean(rewardRedirect)}
          onPress={open}
          buttonStyles={styles.button}
          textStyles={styles.buttonText}
          buttonTestID="tier-reward-btn"
        />
      </View>
      <RewardPicture height={width * (code === tier.GOLD.code ? 0.5 : 0.6)} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 14,
  },
  title: { ...Typography.boldText, fontSize: 18, lineHeight: 28, color: theme.textHigh },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: theme.primaryBase,
  },
  buttonText: { ...Typography.boldText, ...TextSize.row, color: theme.textPrimary },
}));
