import { Fragment } from 'react';
import { Text, View } from 'react-native';
import { registrationSteps } from '@/eservices/insurance/rules/insuranceConstants';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Shows how far the registration has come. Each step that was reached has an icon. */
export const StepMarks = ({ statusCount }: { statusCount: number }) => {
  const styles = useStyles();
  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={registrationSteps.length}
      aria-valuenow={statusCount + 1}
    >
      {registrationSteps.map(({ icon, title }, index) => (
        <Fragment key={title}>
          {index > 0 && <View style={[styles.line, index <= statusCount && styles.reached]} />}
          <View style={[styles.mark, index <= statusCount && styles.reached]}>
            {index <= statusCount ? (
              <FAIcon icon={icon} size={16} color={styles.icon.color} />
            ) : (
              <Text style={styles.number} maxFontSizeMultiplier={1.2}>
                {index + 1}
              </Text>
            )}
          </View>
        </Fragment>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowCenterCenter, paddingVertical: 8 },
  mark: { ...Containers.columnCenterCenter, width: 32, height: 32, borderRadius: 16, backgroundColor: theme.highlight },
  reached: { backgroundColor: theme.primaryBase },
  icon: { color: theme.colorBGTextHigh },
  number: { ...Typography.boldText, ...TextSize.row, color: theme.textMid },
  line: { width: 32, height: 2, backgroundColor: theme.highlight },
}));
