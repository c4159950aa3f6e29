import { Text, View } from 'react-native';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { getStepsProgressBarFinalSteps } from '@/profile/rules/finalSteps';
import { profileUpgradeStatus } from '@/profile/rules/profileUpgradeConstants';
import type { KnownRequirement } from '@/profile/rules/requirements';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const { VERIFIED, SUBMITTED } = profileUpgradeStatus;

/** Shows how many requirements are completed, and draws a bar for each requirement. */
export const ProgressBar = ({ steps }: { steps: readonly KnownRequirement[] }) => {
  const styles = useStyles();
  const { finalSteps, verifiedStepsLength } = getStepsProgressBarFinalSteps(steps);
  const submitted = steps.filter(({ status }) => status === SUBMITTED).length;
  return (
    <View style={styles.card}>
      <Text style={styles.text}>
        {texts.DONE_OF(verifiedStepsLength, steps.length)}
        {submitted > 0 && ` · ${texts.COUNT_BEING_CHECKED(submitted)}`}
      </Text>
      <View style={styles.bars} aria-hidden>
        {finalSteps.map(({ label, status }) => (
          <View
            key={label}
            style={[styles.bar, status === VERIFIED && styles.done, status === SUBMITTED && styles.pending]}
          />
        ))}
      </View>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    gap: 8,
    padding: 12,
    backgroundColor: theme.surface,
  },
  text: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  bars: { flexDirection: 'row', gap: 6 },
  bar: { flex: 1, height: 12, borderRadius: 6, backgroundColor: theme.borderPrimary },
  done: { backgroundColor: theme.positiveLight },
  pending: { backgroundColor: theme.warningBase },
}));
