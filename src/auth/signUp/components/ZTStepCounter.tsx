import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface ZTStepCounterProps {
  /** Counted from 0. */
  currentStep: number;
  totalSteps: number;
}

/** Shows the steps of the sign-up as numbered circles. A finished step has a check mark instead of its number. */
export const ZTStepCounter = ({ currentStep, totalSteps }: ZTStepCounterProps) => {
  const styles = useStyles();
  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep + 1}
    >
      {Array.from({ length: totalSteps }, (_, step) => (
        <Fragment key={step}>
          <View style={[styles.circle, step <= currentStep && styles.reached]}>
            {step < currentStep ? (
              <FAIcon icon={iconNames.CHECK} size={16} color={styles.current.color} />
            ) : (
              <Text style={[styles.number, step === currentStep && styles.current]} maxFontSizeMultiplier={1.2}>
                {step + 1}
              </Text>
            )}
          </View>
          {step < totalSteps - 1 && <View style={[styles.line, step < currentStep && styles.reached]} />}
        </Fragment>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: Containers.rowCenterCenter,
  circle: {
    ...Containers.columnCenterCenter,
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: theme.backgroundColor,
  },
  // A dark green, so that the white numbers are easy to read.
  reached: { backgroundColor: theme.positiveDark },
  number: { ...Typography.boldText, ...TextSize.row, color: theme.textLow },
  current: { color: theme.colorBGTextHigh },
  line: { width: 24, height: 3, backgroundColor: theme.backgroundColor },
}));
