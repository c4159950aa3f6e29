import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { APP_NAMES } from '@/core/productNames';
import { texts } from '@/credit/texts';
import { Brivo } from '@/ui/illustrations/Brivo';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The logo and the name of the company that lends the money for store credit. */
export const PoweredByBrivo = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, containerStyle]} accessible>
      <Text style={styles.text}>{texts.POWERED_BY}</Text>
      <Brivo width={14} height={14} />
      <Text style={styles.name}>{APP_NAMES.BRIVO}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowCenterCenter, gap: 4, paddingVertical: 20 },
  text: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  name: { ...Typography.boldText, ...TextSize.note, color: theme.textMid },
}));
