import { Text, View } from 'react-native';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface EveryDayDealsEmptyViewProps {
  text?: string;
  subText?: string;
  /** True if it is shown below a heading. Otherwise it replaces the whole list. */
  perSection?: boolean;
}

/** Tells the owner that there are no deals. */
export const EveryDayDealsEmptyView = ({ text, subText, perSection = false }: EveryDayDealsEmptyViewProps) => {
  const styles = useStyles();
  if (perSection) return <Text style={styles.note}>{subText}</Text>;
  return (
    <View style={styles.block}>
      <ZTIcons icon={illustrationNames.NO_RESULT} />
      <Text style={styles.text}>{text}</Text>
      <Text style={[styles.note, styles.centred]}>{subText}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { alignItems: 'center', gap: 4, paddingTop: 48, paddingHorizontal: 32 },
  text: { ...Typography.boldText, ...TextSize.title, marginTop: 16, textAlign: 'center', color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  centred: { textAlign: 'center' },
}));
