import type { ColorValue } from 'react-native';
import { VoucherSource } from '@/contract/promotions';
import { type Mission, missingText, missionProgress } from '@/rewards/rules/missions';
import { texts } from '@/rewards/texts';
import { createStyles } from '@/ui/theme/createStyles';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';

interface MissionProgressBarProps extends Pick<ProgressBarProps, 'source' | 'progressBarWidth' | 'renderTopComponent'> {
  mission: Mission;
  /** The colour of the empty part of the bar. */
  bottomEmphasisColor?: ColorValue;
  /** The colour of the filled part of the bar. */
  bottomWrapperColor?: ColorValue;
}

/** The store's progress in a mission. Nothing is drawn if the mission has no target or the target is reached. */
export const MissionProgressBar = ({
  mission,
  source = VoucherSource.ALL,
  bottomEmphasisColor,
  bottomWrapperColor,
  ...others
}: MissionProgressBarProps) => {
  const styles = useStyles();
  const { earnedPoints, targetPoints } = mission;
  if (targetPoints <= 0 || earnedPoints >= targetPoints) return null;
  const isAlone = source === VoucherSource.DETAILS;
  return (
    <ProgressBar
      {...others}
      source={source}
      progressPercentage={missionProgress(mission)}
      remaining={`${missingText(mission)} ${texts.NA_LANG}`}
      showRemaining={isAlone}
      progressBarHeight={isAlone ? 4 : undefined}
      progressBackgroundColor={bottomEmphasisColor ?? styles.track.backgroundColor}
      progressContainerColor={bottomWrapperColor ?? styles.filled.backgroundColor}
      containerStyle={styles.bar}
      remainingStyle={styles.remaining}
    />
  );
};

const useStyles = createStyles((theme) => ({
  track: { backgroundColor: theme.borderPrimary },
  filled: { backgroundColor: theme.warningBase },
  bar: { marginTop: 6 },
  remaining: { marginTop: 4, color: theme.warningText },
}));
