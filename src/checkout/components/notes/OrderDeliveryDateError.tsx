import { Text, View } from 'react-native';
import { ORDER_DELIVERY_DATE_ERROR_TYPES as types } from '@/checkout/rules/payment/orderPaymentConstants';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { currencySign } from '@/core/settings/currency';
import { getFormattedPesos } from '@/core/values/money';
import { noteTexts as texts } from '@/goods/noteTexts';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface OrderDeliveryDateErrorProps {
  storeMinOrderAmount: number;
  isVisible: boolean;
  /** One of `ORDER_DELIVERY_DATE_ERROR_TYPES`. */
  type: string;
  allowedCheckoutAmount?: number;
}

/** Says that the cart is too small for an order, or for choosing a delivery date or a way to pay. */
export const OrderDeliveryDateError = ({
  storeMinOrderAmount,
  isVisible,
  type,
  allowedCheckoutAmount = 0,
}: OrderDeliveryDateErrorProps) => {
  const styles = useStyles();
  if (!isVisible) return null;
  const minimum = `${currencySign}${storeMinOrderAmount}`;
  const refusals: Readonly<Record<string, string>> = {
    [types.ALLOWED_CHECKOUT_AMOUNT]: `${texts.MINIMUM_SPEND_OF} ${getFormattedPesos(allowedCheckoutAmount)} ${texts.TO_PROCEED}`,
    [types.CHECKOUT]: `${texts.INCREASE_ORDER_TO_REACH} ${minimum} ${appStrings.MINIMUM.toLowerCase()}`,
  };
  const hints: Readonly<Record<string, string>> = {
    [types.DATES]: `${minimum} ${texts.ORDER_TO_SELECT_DESIRE_DELIVERY}`,
    [types.PAYMENT]: `${minimum} ${texts.ORDER_TO_SELECT_DESIRED_PAYMENT_METHOD}`,
  };
  if (hints[type]) {
    return <Text style={[styles.hint, type === types.DATES && styles.warning]}>{hints[type]}</Text>;
  }
  return refusals[type] ? (
    <View style={styles.box} accessibilityRole="alert">
      <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={18} color={styles.refusal.color} />
      <Text style={styles.refusal}>{refusals[type]}</Text>
    </View>
  ) : null;
};

const useStyles = createStyles((theme) => ({
  box: {
    ...Containers.rowStartCenter,
    gap: 8,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.negativeBase,
    backgroundColor: theme.negativeBG,
  },
  refusal: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.errorText },
  hint: { ...Typography.regularText, ...TextSize.note, color: theme.melow },
  warning: { color: theme.warningText },
}));
