import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { screenTexts as texts } from '@/cart/screenTexts';
import { testIds } from '@/cart/testIds';
import { appStrings } from '@/core/appStrings';
import { getFormattedPesos } from '@/core/values/money';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CheckoutSummarySectionProps {
  orderSubtotal?: number;
  /** The discount from the order's deals. */
  deals?: number;
  /** The coins that the order earns. */
  tokara?: number;
  showCashback?: boolean;
  deliveryFeeName?: string;
  deliveryFee?: string;
  /** The usual delivery fee, if the delivery of this order is free. */
  savedFee?: string;
  /** Opens the deals that the order could get. */
  onPressViewMore?: () => void;
  onPressCheckout?: () => void;
  isDisabled?: boolean;
  loading?: boolean;
  showCheckout?: boolean;
}

interface TileProps {
  name: string;
  value: ReactNode;
  look?: 'saved' | 'earned' | 'link';
  onPress?: () => void;
}

const Tile = ({ name, value, look, onPress }: TileProps) => {
  const styles = useStyles();
  const words = (
    <>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={[styles.value, look && styles[look]]}>{value}</Text>
    </>
  );
  if (!onPress) return <View style={styles.tile}>{words}</View>;
  return (
    <TouchableOpacity style={styles.tile} onPress={onPress} hitSlop={8} activeOpacity={0.8} accessibilityRole="button">
      {words}
    </TouchableOpacity>
  );
};

/** The sums of a supplier's cart, above the checkout button. */
export const CheckoutSummarySection = ({
  orderSubtotal = 0,
  deals = 0,
  tokara = 0,
  showCashback = false,
  deliveryFeeName = appStrings.DELIVERY_FEE,
  deliveryFee = '',
  savedFee,
  onPressViewMore,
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
        <Text style={styles.title}>{appStrings.ORDER_SUBTOTAL}</Text>
        <Text style={styles.subtotal}>
          {pesos}
          <Text style={styles.centavos}>.{centavos}</Text>
        </Text>
      </View>
      <View style={styles.tiles}>
        <Tile
          name={deliveryFeeName}
          value={
            <>
              {deliveryFee}
              {savedFee ? ' ' : ''}
              {savedFee ? <Text style={styles.struck}>{savedFee}</Text> : null}
            </>
          }
        />
        {(deals > 0 || onPressViewMore) && (
          <Tile
            name={appStrings.SUPER_DEALS}
            value={deals > 0 ? getFormattedPesos(-deals) : appStrings.VIEW_ALL}
            look={deals > 0 ? 'saved' : 'link'}
            onPress={onPressViewMore}
          />
        )}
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
  title: { ...Typography.boldText, ...TextSize.lead, flex: 1, color: theme.textHigh },
  subtotal: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  centavos: { fontSize: 13 },
  tiles: { flexDirection: 'row', gap: 12, paddingBottom: 4 },
  tile: { flex: 1 },
  name: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  value: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textMid },
  struck: { ...Typography.regularText, fontSize: 11, textDecorationLine: 'line-through', color: theme.textLow },
  saved: { color: theme.accentText },
  link: { color: theme.primaryBase },
  earned: { color: theme.warningText },
}));
