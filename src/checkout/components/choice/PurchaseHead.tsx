import { Text, View } from 'react-native';
import { getFormattedPesos } from '@/core/values/money';
import { ZTImage } from '@/ui/components/ZTImage';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface PurchaseHeadProps {
  name?: string;
  image?: string | number;
  amount: number;
}

/** The payee and the amount. */
export const PurchaseHead = ({ name, image, amount }: PurchaseHeadProps) => {
  const styles = useStyles();
  const [pesos, centavos] = getFormattedPesos(amount).split('.');
  return (
    <View style={styles.row}>
      {image ? <ZTImage source={{ uri: String(image) }} customStyles={styles.picture} /> : null}
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={styles.amount}>
        {pesos}
        <Text style={styles.centavos}>.{centavos}</Text>
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  picture: { width: 40, height: 40, borderRadius: 8 },
  name: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  amount: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  centavos: { fontSize: 13 },
}));
