import { Text, View } from 'react-native';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface Step {
  id: number;
  /** A value of `illustrationNames`. */
  image: string;
  instruction: string;
  additionalInstruction?: string;
}

interface StepsProps {
  steps: readonly Step[];
  /** The test ids of the steps start with this. */
  testID: string;
  /** Shows the steps on the background colour of a warning. */
  isWarning?: boolean;
}

/** The steps that the owner must take, each with a picture. */
export const Steps = ({ steps, testID, isWarning = false }: StepsProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.panel, isWarning && styles.warning]}>
      {steps.map(({ id, image, instruction, additionalInstruction }) => (
        <View key={id} style={styles.row} {...getID(testID + id)}>
          <View style={styles.picture}>
            <ZTIcons icon={image} width={100} height={63} />
          </View>
          <Text style={styles.text}>
            {instruction}
            {additionalInstruction && <Text style={styles.strong}>{` ${additionalInstruction}`}</Text>}
          </Text>
        </View>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  panel: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: theme.highlight },
  warning: { backgroundColor: theme.warningBG },
  row: { ...Containers.rowStartCenter, gap: 12 },
  picture: { ...Containers.columnCenterCenter, width: 100, height: 100 },
  text: { ...Typography.regularText, ...TextSize.lead, flex: 1, color: theme.textHigh },
  strong: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));
