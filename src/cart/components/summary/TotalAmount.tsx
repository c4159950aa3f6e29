import { View } from 'react-native';
import { hasMetMinimumOrderAmount } from '@/cart/rules/minimumOrder';
import { summaryTexts as texts } from '@/cart/summaryTexts';
import { isZentaroFulFillment } from '@/catalog/rules/merchantHelpers';
import { NonZTDeliveryNote } from '@/checkout/components/notes/NonZTDeliveryNote';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { orderFigures } from '@/checkout/rules/orderFigures';
import { featureFlagKeys } from '@/contract/featureFlagKeys';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { useGetFeatureFlag } from '@/core/featureFlags';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { EarliestDelivery } from './EarliestDelivery';
import { OrderFreeDeliveryNote } from './OrderFreeDeliveryNote';

interface TotalAmountProps {
  payload: MerchantOrderPayload;
  screenName?: string;
}

/** What is to be paid for a supplier's cart, with when it comes and what the delivery costs. */
export const TotalAmount = ({ payload, screenName = '' }: TotalAmountProps) => {
  const styles = useStyles();
  const { flagEnabled: hasDateNudge } = useGetFeatureFlag(featureFlagKeys.DELIVERY_DATE_NUDGE);
  const { deals, fees, total } = orderFigures(payload);
  const { merchant_id: merchantId, amount } = payload;
  const isZentaro = isZentaroFulFillment(payload);
  const minOrderAmount = toNumber(payload.minimum_order);
  return (
    <View style={styles.part}>
      {deals > 0 && (
        <KeyValueText
          keyText={appStrings.SUPER_DEALS}
          valueText={getFormattedPesos(-deals)}
          valueStyles={styles.saved}
        />
      )}
      {isZentaro && hasDateNudge && <EarliestDelivery merchant={payload} screenName={screenName} />}
      {isZentaro ? (
        <OrderFreeDeliveryNote
          isVisible
          hasExistingOrder={payload.with_existing_order}
          hasMetMinAmount={hasMetMinimumOrderAmount(payload, amount)}
          cartAmount={amount}
          amountNoShippingFee={amount}
          {...{ merchantId, minOrderAmount, screenName }}
        />
      ) : (
        <NonZTDeliveryNote
          cartAmount={amount + fees}
          amountNoShippingFee={amount}
          hasError={false}
          {...{ merchantId, minOrderAmount, screenName }}
        />
      )}
      <KeyValueText
        keyText={texts.ORDER_TOTAL}
        valueText={getFormattedPesos(total)}
        keyStyles={styles.total}
        valueStyles={styles.total}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  part: { gap: 6, marginBottom: 12 },
  saved: { color: theme.accentText },
  total: { ...Typography.boldText, fontSize: 15, lineHeight: 24, color: theme.textHigh },
}));
