import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { MissionStatusLabels } from '@/core/appTexts/rewards';
import { isMissionCompleted, type Mission, missingText } from '@/rewards/rules/missions';
import { isSpinTheWheel, type MissionState } from '@/rewards/rules/missionTests';
import { texts } from '@/rewards/texts';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useDoMission } from './useDoMission';

interface MissionCardBottomProps {
  mission: Mission;
  state: MissionState;
  /** A text such as "Until June 8", or "From June 2" if the mission hasn't begun yet. */
  endDate: string;
  /** True on pages such as the home screen, where a mission's card has no button. */
  isMainPage: boolean;
  screenName: string;
  onPressCard: () => void;
}

const stateLabels = {
  completed: MissionStatusLabels.COMPLETED,
  claimed: MissionStatusLabels.FULLY_CLAIMED,
  soon: MissionStatusLabels.COMING_SOON,
} as const;

/** The bottom of a mission's card: its state, its first or last day, or what the owner still has to do. */
export const MissionCardBottom = ({
  mission,
  state,
  endDate,
  isMainPage,
  screenName,
  onPressCard,
}: MissionCardBottomProps) => {
  const styles = useStyles();
  const doMission = useDoMission(screenName);
  const { metric, redirect: link } = mission;
  const isWheel = isSpinTheWheel(metric);
  const isClaimed = state === 'claimed';

  if (isMissionCompleted(mission.status) || (isClaimed && isMainPage)) {
    const label = isClaimed ? 'claimed' : 'completed';
    const { color } = isMainPage ? styles[label] : styles.onStrip;
    return (
      <View style={[styles.row, !isMainPage && styles.middle]}>
        <FAIcon icon={isClaimed ? iconNames.CIRCLE_EXCLAMATION : iconNames.CHECK_CIRCLE} size={14} color={color} />
        <Text style={[styles.label, { color }]}>{stateLabels[label]}</Text>
      </View>
    );
  }
  if (isMainPage) return <Text style={styles.note}>{endDate}</Text>;
  // A prize wheel has a button even before it can be spun, because the owner can already look at the wheel.
  if (state === 'soon' && !isWheel) return <Text style={[styles.soon, styles.middle]}>{stateLabels.soon}</Text>;

  const go = () => (isWheel && state === 'soon' ? onPressCard() : doMission(mission));
  return (
    <>
      {isWheel || (!isClaimed && mission.earnedPoints >= mission.targetPoints) ? (
        <Text style={styles.note}>{endDate}</Text>
      ) : (
        <Text style={[styles.missing, isClaimed && styles.claimed]}>
          {isClaimed ? stateLabels.claimed : `${missingText(mission)} ${texts.NA_LANG}!`}
        </Text>
      )}
      <ZTButton
        label={texts.GO}
        isVisible={isWheel || Boolean(link)}
        onPress={go}
        hitSlop={18}
        buttonStyles={styles.row}
        textStyles={[styles.label, styles.way]}
        rightIconComponent={<FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.way.color} />}
      />
    </>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  middle: { marginHorizontal: 'auto' },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  missing: { ...Typography.semiBoldText, ...TextSize.note, color: theme.warningText },
  soon: { ...Typography.boldText, fontSize: 12, lineHeight: 18, color: theme.textMid },
  label: { ...Typography.boldText, ...TextSize.row },
  way: { color: theme.textPrimary },
  onStrip: { color: theme.colorBGTextHigh },
  completed: { color: theme.accentText },
  claimed: { color: theme.errorText },
}));
