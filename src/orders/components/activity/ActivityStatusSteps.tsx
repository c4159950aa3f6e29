import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { ACTIVITY_STEP_KEYS } from '@/contract/activities';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const stepsInRow = 8;

const rowsOf = (steps: readonly string[]) =>
  Array.from({ length: Math.ceil(steps.length / stepsInRow) }, (_, row) =>
    steps.slice(row * stepsInRow, (row + 1) * stepsInRow),
  );

/** A step that the activity hasn't reached yet is a number. Any other step is one of `ACTIVITY_STEP_KEYS`. */
const isToCome = (step: string) => /^\d+$/.test(step);

/** Shows how far an activity has come. Screen readers skip this, because the text above says the same. */
export const ActivityStatusSteps = ({ steps }: { steps: readonly string[] }) => {
  const styles = useStyles();
  return (
    <View style={styles.steps} aria-hidden>
      {rowsOf(steps).map((row, rowIndex) => (
        <View key={rowIndex * stepsInRow} style={styles.row}>
          {row.map((step, index) => (
            <Fragment key={rowIndex * stepsInRow + index + 1}>
              {index > 0 && <View style={[styles.bar, isToCome(step) && styles.barToCome]} />}
              <Step step={step} />
            </Fragment>
          ))}
        </View>
      ))}
    </View>
  );
};

const Step = ({ step }: { step: string }) => {
  const styles = useStyles();
  const theme = useTheme();
  const looks: Record<string, { icon: string; backgroundColor: string }> = {
    [ACTIVITY_STEP_KEYS.DONE]: { icon: iconNames.CHECK, backgroundColor: theme.lightBGSuccess },
    [ACTIVITY_STEP_KEYS.CURRENT]: { icon: iconNames.CLOCK, backgroundColor: theme.darkWarning },
    [ACTIVITY_STEP_KEYS.FAILED]: { icon: iconNames.XMARK, backgroundColor: theme.failedRed },
  };
  const look = looks[step];
  return (
    <View style={[styles.step, look && { backgroundColor: look.backgroundColor }]}>
      {look && <FAIcon icon={look.icon} size={12} color="#FFFFFF" />}
      {isToCome(step) && (
        <Text style={styles.number} maxFontSizeMultiplier={1.2}>
          {step}
        </Text>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  steps: { alignItems: 'center', gap: 8, marginTop: 16 },
  row: { ...Containers.rowCenterCenter, minWidth: '75%' },
  bar: { flexGrow: 1, minWidth: 12, height: 3, backgroundColor: theme.lightBGSuccess },
  barToCome: { backgroundColor: theme.highlight },
  step: {
    ...Containers.rowCenterCenter,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: theme.colorBGTextDark,
  },
  number: { ...Typography.semiBoldText, ...TextSize.row, color: '#FFFFFF' },
}));
