import { Text, View } from 'react-native';
import { useClickDoMission } from '@/analytics/events/engagement';
import { getCurrentTime } from '@/analytics/timing';
import { iconNames } from '@/contract/names/iconNames';
import { redirect } from '@/core/links';
import { navigate } from '@/core/navigation';
import { BADGE_ICONS, getCheckListCardProps } from '@/rewards/rules/checklistMissions';
import { isMissionCompleted, type Mission, missionProgress } from '@/rewards/rules/missions';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTImage } from '@/ui/components/ZTImage';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { lineLimit } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CardWithBadgeProps {
  mission: Mission;
  index: number;
  screenName: string;
}

/** One mission of the checklist, with a badge for its reward. */
export const CardWithBadge = ({ mission, index, screenName }: CardWithBadgeProps) => {
  const styles = useStyles();
  const { runEventClickDoMission } = useClickDoMission();
  const isCompleted = isMissionCompleted(mission.status);
  const { badgeText, rightIcon, image } = getCheckListCardProps({ mission });
  const { color } = styles.badgeText;
  const hasBadge = isCompleted || badgeText || rightIcon || image;

  const press = () => {
    runEventClickDoMission({
      mission_id: mission.id,
      isAccomplished: mission.earnedPoints >= mission.targetPoints,
      progress: missionProgress(mission),
      current_screen_name: screenName,
    });
    if (mission.redirect && !isCompleted) redirect({ redirect_to: mission.redirect });
    else navigate('MissionDetails', { mission, index, ttiTimeStart: getCurrentTime() });
  };
  return (
    <TouchableOpacity
      style={[styles.tile, isCompleted && styles.doneTile]}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={press}
      testID={`checklist-mission-${index}`}
    >
      <Text
        style={[styles.name, isCompleted && styles.doneName]}
        numberOfLines={lineLimit(2)}
        maxFontSizeMultiplier={1.3}
      >
        {mission.name}
      </Text>
      {hasBadge ? (
        <View style={[styles.badge, isCompleted && styles.doneBadge]}>
          {isCompleted && <FAIcon icon={iconNames.CHECK} size={14} color={color} />}
          {badgeText ? (
            <Text style={styles.badgeText} numberOfLines={1}>
              {badgeText}
            </Text>
          ) : null}
          {rightIcon === BADGE_ICONS.BRIVO ? (
            <ZTCoin width={16} height={16} />
          ) : rightIcon ? (
            <FAIcon icon={rightIcon} size={12} color={color} />
          ) : null}
          {image ? <ZTImage source={{ uri: image }} customStyles={styles.picture} /> : null}
        </View>
      ) : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  tile: {
    flexGrow: 1,
    justifyContent: 'space-between',
    minHeight: 72,
    paddingTop: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.border,
    overflow: 'hidden',
    backgroundColor: theme.colorBGTextHigh,
  },
  doneTile: { backgroundColor: theme.lightSecondaryBGDisabled },
  name: { ...Typography.boldText, paddingHorizontal: 10, ...TextSize.row, color: theme.lightBGHighlight },
  doneName: { ...Typography.semiBoldText, fontSize: 13, color: theme.lightBGLow },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    maxWidth: '94%',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderTopLeftRadius: 8,
    backgroundColor: theme.primaryBase,
  },
  doneBadge: { backgroundColor: theme.accentDark },
  badgeText: { ...Typography.semiBoldText, flexShrink: 1, ...TextSize.note, color: theme.colorBGTextHigh },
  picture: { width: 16, height: 16 },
}));
