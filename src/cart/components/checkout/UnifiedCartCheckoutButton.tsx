import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { screenTexts as texts } from '@/cart/screenTexts';
import { testIds } from '@/cart/testIds';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { confirmTexts } from '@/checkout/confirmTexts';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { getDisplayAmount, getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { isValidCart } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { coinsAfterDelivery } from '@/goods/rules/cart/payloads/payloadTotals';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { RebateSummary } from './RebateSummary';

interface UnifiedCartCheckoutButtonProps {
  totalLabel?: string | number;
  onPressCheckout?: () => void;
  isLoading?: boolean;
  showCheckoutButton?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  totalTextStyles?: StyleProp<TextStyle>;
  orderPayload?: readonly MerchantOrderPayload[];
  /** If set, the total is only for this supplier's order. */
  merchantId?: string;
}

/** The total of the ticked suppliers' orders, above the checkout button. */
export const UnifiedCartCheckoutButton = ({
  totalLabel = '',
  onPressCheckout,
  isLoading,
  showCheckoutButton = true,
  containerStyles,
  totalTextStyles,
  orderPayload = [],
  merchantId,
}: UnifiedCartCheckoutButtonProps) => {
  const styles = useStyles();
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: merchantId });
  const figures = orderPayload
    .filter(({ isSelected, merchant_id }) => isSelected && (!merchantId || merchant_id === merchantId))
    .map((payload) => orderFigures(payload));
  const coins = coinsAfterDelivery(orderPayload, merchantId);
  const deals = sum(figures.map((figure) => figure.deals));
  const fees = sum(figures.map((figure) => figure.fees));
  const [pesos, centavos] = getFormattedPesos(sum(figures.map(({ total }) => total))).split('.');
  return (
    <View style={[styles.bar, containerStyles]}>
      {figures.length ? (
        <>
          <View style={styles.row}>
            <Text style={[styles.label, totalTextStyles]}>{totalLabel}</Text>
            <Text style={[styles.total, totalTextStyles]}>
              {pesos}
              <Text style={styles.centavos}>.{centavos}</Text>
            </Text>
          </View>
          {deals > 0 && (
            <KeyValueText
              keyText={confirmTexts.INCLUDED(appStrings.DISCOUNT)}
              valueText={getFormattedPesos(-deals)}
              valueStyles={styles.saved}
            />
          )}
          <KeyValueText
            keyText={fees > 0 ? confirmTexts.INCLUDED(shippingFeeNameCOD) : shippingFeeNameCOD}
            valueText={getDisplayAmount(fees)}
          />
        </>
      ) : (
        <Text style={styles.label}>{texts.CHOOSE_A_SUPPLIER}</Text>
      )}
      {coins > 0 && (
        <RebateSummary label={appStrings.TOTAL_TOKARA_EARNED} value={coins} textColor={styles.earned.color} />
      )}
      {showCheckoutButton && (
        <LargeButton
          label={appStrings.CHECKOUT}
          onPress={onPressCheckout}
          isLoading={isLoading}
          isDisabled={!isValidCart(orderPayload)}
          buttonStyles={styles.button}
          buttonTestID={testIds.CHECKOUT}
        />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  bar: {
    paddingTop: 8,
    paddingBottom: 12,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  label: { ...Typography.boldText, ...TextSize.lead, flexGrow: 1, flexShrink: 1, color: theme.textHigh },
  total: { ...Typography.boldText, ...TextSize.header, color: theme.textHigh },
  centavos: { fontSize: 13 },
  saved: { color: theme.accentText },
  earned: { color: theme.warningText },
  button: { marginTop: 8 },
}));
