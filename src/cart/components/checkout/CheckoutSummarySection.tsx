import { Text, View } from 'react-native';
import { screenTexts as texts } from '@/cart/screenTexts';
import { testIds } from '@/cart/testIds';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { LargeButton } from '@/ui/components/LargeButton';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CheckoutSummarySectionProps {
  orderSubtotal?: number;
  /** What the deals of the order take off it. */
  deals?: number;
  /** The coins that the order earns. */
  tokara?: number;
  showCashback?: boolean;
  deliveryFeeName?: string;
  deliveryFee?: string;
  onPressCheckout?: () => void;
  isDisabled?: boolean;
  loading?: boolean;
  showCheckout?: boolean;
}

interface TileProps {
  name: string;
  value: string;
  look?: 'saved' | 'earned';
}

const Tile = ({ name, value, look }: TileProps) => {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={[styles.value, look && styles[look]]}>{value}</Text>
    </View>
  );
};

/** What a supplier's cart comes to, over the button that leads to its order. */
export const CheckoutSummarySection = ({
  orderSubtotal = 0,
  deals = 0,
  tokara = 0,
  showCashback = false,
  deliveryFeeName = appStrings.DELIVERY_FEE,
  deliveryFee = '',
  onPressCheckout,
  isDisabled = false,
  loading = false,
  showCheckout = true,
}: CheckoutSummarySectionProps) => {
  const styles = useStyles();
  const [pesos, centavos] = getFormattedPesos(orderSubtotal).split('.');
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Text style={styles.title}>{texts.ORDER_SUBTOTAL}</Text>
        <Text style={styles.subtotal}>
          {pesos}
          <Text style={styles.centavos}>.{centavos}</Text>
        </Text>
      </View>
      <View style={styles.tiles}>
        <Tile name={deliveryFeeName} value={deliveryFee} />
        {deals > 0 && <Tile name={appStrings.SUPER_DEALS} value={getFormattedPesos(-deals)} look="saved" />}
        {showCashback && <Tile name={texts.TOTAL_CASHBACK} value={getFormattedPesos(tokara)} look="earned" />}
      </View>
      {showCheckout && (
        <LargeButton
          label={appStrings.CHECKOUT}
          onPress={onPressCheckout}
          isDisabled={isDisabled}
          isLoading={loading}
          buttonTestID={testIds.CHECKOUT}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { gap: 8, paddingTop: 10, paddingBottom: 12, paddingHorizontal: 14 },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  title: { ...Typography.boldText, flex: 1, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  subtotal: { ...Typography.boldText, fontSize: 20, lineHeight: 32, color: theme.textHigh },
  centavos: { fontSize: 13 },
  tiles: { flexDirection: 'row', gap: 12, paddingBottom: 4 },
  tile: { flex: 1 },
  name: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textLow },
  value: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textMid },
  saved: { color: theme.accentText },
  earned: { color: theme.warningText },
}));
