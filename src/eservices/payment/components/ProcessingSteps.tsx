import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Each message shows for this time, in milliseconds. */
const pause = 2000;
const fullBar = 153;

interface ProcessingStepsProps {
  messages: readonly { header: string; message: string }[];
  isDone?: boolean;
}

/** Shows one message after the other while the owner waits. The last one stays. */
export const ProcessingSteps = ({ messages, isDone = false }: ProcessingStepsProps) => {
  const styles = useStyles();
  const [step, setStep] = useState(0);
  const isLast = step >= messages.length - 1;
  useEffect(() => {
    if (isLast) return;
    const timer = setTimeout(() => setStep(step + 1), pause);
    return () => clearTimeout(timer);
  }, [step, isLast]);
  const { header, message } = messages[step] ?? {};
  const width = isDone ? fullBar : (fullBar * (step + 1)) / (messages.length + 1);
  return (
    <View style={styles.page} accessibilityLiveRegion="polite">
      <ZTIcons icon={illustrationNames.PAYMENTS} />
      <View style={styles.bar}>
        <View style={[styles.progress, { width }]} />
      </View>
      <Text style={styles.header} accessibilityRole="header">
        {header}
      </Text>
      <Text style={styles.message}>{message}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  page: { ...Containers.columnCenterCenter, flex: 1, padding: 14 },
  bar: {
    width: fullBar,
    height: 4,
    marginVertical: 20,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: theme.highlight,
  },
  progress: { height: 4, borderRadius: 2, backgroundColor: theme.primaryBase },
  header: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.textHigh },
  message: {
    ...Typography.regularText,
    ...TextSize.lead,
    maxWidth: 300,
    minHeight: 48,
    textAlign: 'center',
    color: theme.textMid,
  },
}));
