import { Text, View } from 'react-native';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** The total that the owner confirms, in larger letters than the sums above it. */
export const OrderTotal = ({ total }: { total: number }) => {
  const styles = useStyles();
  const [pesos, centavos] = getFormattedPesos(total).split('.');
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{appStrings.ORDER_TOTAL}</Text>
      <Text style={styles.total}>
        {pesos}
        <Text style={styles.centavos}>.{centavos}</Text>
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  name: { ...Typography.boldText, ...TextSize.lead, flex: 1, color: theme.textHigh },
  total: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  centavos: { fontSize: 13 },
}));
