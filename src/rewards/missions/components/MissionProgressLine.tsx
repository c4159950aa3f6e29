import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { VoucherSource } from '@/contract/promotions';
import { getShortPesos } from '@/core/values/money';
import { MissionProgressBar } from '@/rewards/components/MissionProgressBar';
import { texts } from '@/rewards/missions/texts';
import { getRewardRebate } from '@/rewards/rules/checklistMissions';
import { type Mission, missingText } from '@/rewards/rules/missions';
import { isRebateMission } from '@/rewards/rules/missionTests';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Tells the owner what a mission still needs, and what the reward is. */
export const MissionProgressLine = ({ mission }: { mission: Mission }) => {
  const styles = useStyles();
  const { earnedPoints, targetPoints, rewardData, rewardType, rewardName } = mission;
  if (targetPoints <= 0) return null;
  const isReached = earnedPoints >= targetPoints;
  const isRebate = isRebateMission(rewardType);
  const coins = isRebate && getRewardRebate({ ...rewardData, targetPoints });
  const reward = coins ? getShortPesos(coins) : rewardName;
  if (isReached && !reward) return null;
  const words = isReached
    ? `${texts.YAY_YOU_WILL_GET} ${reward}`
    : isRebate && `${texts.ADD} ${missingText(mission)} ${texts.MORE_TO_GET_CASHBACK}`;
  const { color } = isReached ? styles.reached : styles.open;
  return (
    <View style={styles.block}>
      {words && (
        <View style={styles.row}>
          <FAIcon icon={isReached ? iconNames.CART_CIRCLE_CHECKED : iconNames.CART_PLUS} size={24} color={color} />
          <Text style={[styles.words, { color }]}>{words}</Text>
        </View>
      )}
      <MissionProgressBar mission={mission} source={VoucherSource.DETAILS} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { gap: 4, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { ...Typography.semiBoldText, ...TextSize.row, flex: 1 },
  open: { color: theme.textMid },
  reached: { color: theme.accentText },
}));
