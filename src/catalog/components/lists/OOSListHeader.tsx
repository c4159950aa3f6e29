import { Text, View } from 'react-native';
import { texts } from '@/catalog/texts';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The heading above the out-of-stock products in a list. */
export const OOSListHeader = () => {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{texts.CURRENTLY_RESTOCKING}</Text>
      <Text style={styles.text}>{texts.UBOS_KASI_MABENTA}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: { alignItems: 'flex-start', padding: 12, borderRadius: 12 },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, maxWidth: 230, color: theme.textMid },
}));
