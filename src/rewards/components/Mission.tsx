import { memo } from 'react';
import { type ColorValue, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useClickCarouselItem } from '@/analytics/events/carousels';
import { useClickDoMission, useClickMissionDetails } from '@/analytics/events/engagement';
import { CarouselNames } from '@/contract/analyticsNames';
import { iconNames } from '@/contract/iconNames';
import { VoucherSource } from '@/contract/promotions';
import { MissionStatusLabels } from '@/core/appTexts/rewards';
import { addTangoZulu, toMonthDay } from '@/core/dates';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/store';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { isMissionCompleted, type Mission as MissionRecord } from '@/rewards/rules/missions';
import { isComingSoon, isEMissionFullyClaimed, isSpinTheWheel } from '@/rewards/rules/missionTests';
import { updateActiveSpinMission } from '@/rewards/state/activeSpinMissionSlice';
import { texts } from '@/rewards/texts';
import { Ticket } from '@/ui/components/Ticket';
import { ZTButton } from '@/ui/components/ZTButton';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { ProgressBar } from './ProgressBar';

interface MissionProps {
  mission: MissionRecord;
  index: number;
  /** A `VoucherSource`. */
  source?: string;
  screenName?: string;
  cornerBgColor?: ColorValue;
  missionId?: string;
  style?: StyleProp<ViewStyle>;
}

const percentageOf = ({ earnedPoints, targetPoints }: MissionRecord) =>
  earnedPoints < targetPoints ? (earnedPoints / targetPoints) * 100 : 100;

/** How a mission stands, or what is left of it and the way there. */
const MissionFoot = ({ mission, screenName, onPressCard }: MissionProps & { onPressCard: () => void }) => {
  const styles = useStyles();
  const { runEventClickDoMission } = useClickDoMission();
  const { status, isFullyClaimed, startDate, dueDate, metric, earnedPoints, targetPoints } = mission;
  const isClaimed = isEMissionFullyClaimed(isFullyClaimed);
  const isSoon = isComingSoon(startDate);
  const isWheel = isSpinTheWheel(metric);
  if (isMissionCompleted(status) || isClaimed) {
    const { color } = isClaimed ? styles.claimed : styles.completed;
    return (
      <View style={styles.row}>
        <FAIcon icon={isClaimed ? iconNames.CIRCLE_EXCLAMATION : iconNames.CHECK_CIRCLE} size={16} color={color} />
        <Text style={[styles.label, { color }]}>
          {isClaimed ? MissionStatusLabels.FULLY_CLAIMED : MissionStatusLabels.COMPLETED}
        </Text>
      </View>
    );
  }
  if (isSoon) return <Text style={styles.note}>{MissionStatusLabels.COMING_SOON}</Text>;

  const follow = () => {
    if (isWheel) return dispatch(updateActiveSpinMission({ mission, isTopupEnabled: false }));
    runEventClickDoMission({
      mission_id: mission.id,
      progress: percentageOf(mission),
      current_screen_name: screenName,
    });
    if (mission.redirect) redirect({ redirect_to: mission.redirect });
    else onPressCard();
  };
  return (
    <>
      <Text style={isWheel ? styles.note : styles.missing}>
        {isWheel
          ? toMonthDay(addTangoZulu(dueDate))
          : `${roundNumberToTwoDecimals(Math.max(0, targetPoints - earnedPoints))} na lang!`}
      </Text>
      <ZTButton
        label={texts.GO}
        isVisible={isWheel || Boolean(mission.redirect)}
        onPress={follow}
        hitSlop={12}
        buttonStyles={styles.row}
        textStyles={[styles.label, styles.way]}
        rightIconComponent={<FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={styles.way.color} />}
      />
    </>
  );
};

/** A mission in a list of deals. */
export const Mission = memo((props: MissionProps) => {
  const { mission, index, source, screenName = '', cornerBgColor, missionId, style } = props;
  const styles = useStyles();
  const { runEventClickCarouselItem } = useClickCarouselItem();
  const { runEventClickMissionDetails } = useClickMissionDetails();
  const { id, name, description, value, rewardName, image, earnedPoints, targetPoints } = mission;

  const open = () => {
    if (source === VoucherSource.MERCHANT_SELECTION) {
      runEventClickCarouselItem({
        carousel_item_clicked: id,
        name_of_carousel: CarouselNames.MISSIONS,
        carousel_position: index,
        merchant_id: '',
        current_screen_name: screenName,
      });
    }
    runEventClickMissionDetails({
      mission_id: id,
      isAccomplished: isMissionCompleted(mission.status),
      position: index,
      current_screen_name: screenName,
    });
    navigate('MissionDetails', { mission, index });
  };
  return (
    <Ticket
      picture={
        image ? (
          <ZTImage source={{ uri: image }} customStyles={styles.picture} />
        ) : (
          <FAIcon icon={iconNames.LIST_CHECK} size={26} color={styles.missing.color} />
        )
      }
      reward={value || rewardName}
      title={name}
      text={description}
      progress={
        earnedPoints < targetPoints && (
          <ProgressBar
            source={VoucherSource.ALL}
            progressPercentage={percentageOf(mission)}
            progressBarHeight={4}
            progressBackgroundColor={styles.track.backgroundColor}
            progressContainerColor={styles.bar.color}
            containerStyle={styles.progress}
          />
        )
      }
      foot={<MissionFoot {...props} onPressCard={open} />}
      onPress={open}
      cornerBgColor={cornerBgColor}
      style={style}
      testId={missionId}
    />
  );
});

const useStyles = createStyles((theme) => ({
  picture: { width: 44, height: 44, borderRadius: 8 },
  progress: { marginTop: 8, marginBottom: 2 },
  track: { backgroundColor: theme.borderPrimary },
  bar: { color: theme.warningBase },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  note: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textLow },
  missing: { ...Typography.semiBoldText, fontSize: 11, lineHeight: 16, color: theme.warningText },
  label: { ...Typography.boldText, fontSize: 13, lineHeight: 18 },
  way: { color: theme.textPrimary },
  completed: { color: theme.accentText },
  claimed: { color: theme.errorText },
}));
