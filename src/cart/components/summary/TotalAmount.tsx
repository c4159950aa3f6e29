import { Text, View } from 'react-native';
import { summaryTexts as texts } from '@/cart/summaryTexts';
import { CostLine } from '@/checkout/components/notes/CostLine';
import { EarliestDeliveryWithFee } from '@/checkout/components/notes/EarliestDeliveryWithFee';
import { NonZTDeliveryNote } from '@/checkout/components/notes/NonZTDeliveryNote';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { useGetFeatureFlag } from '@/core/state/featureFlags';
import { getDisplayAmount, getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { hasMetMinimumOrderAmount } from '@/goods/rules/cart/minimumOrder';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { useGetDeliveryFee } from '@/goods/state/useGetDeliveryFee';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderFreeDeliveryNote } from './OrderFreeDeliveryNote';

interface TotalAmountProps {
  payload: MerchantOrderPayload;
  screenName?: string;
}

/**
 * The total to pay for a supplier's cart. Above the total, notes can show the delivery date and how the owner can save
 * the delivery fee.
 */
export const TotalAmount = ({ payload, screenName = '' }: TotalAmountProps) => {
  const styles = useStyles();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const { fees, total } = orderFigures(payload);
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: payload.merchant_id });
  return (
    <View style={isSimplified ? styles.ofSeveral : styles.part}>
      {isSimplified ? (
        <KeyValueText keyText={shippingFeeNameCOD} valueText={getDisplayAmount(fees)} />
      ) : (
        <Notes payload={payload} screenName={screenName} />
      )}
      <KeyValueText
        keyText={isSimplified ? texts.SUBTOTAL : appStrings.ORDER_TOTAL}
        valueText={getFormattedPesos(total)}
        keyStyles={styles.total}
        valueStyles={styles.total}
      />
    </View>
  );
};

const Notes = ({ payload, screenName }: Required<TotalAmountProps>) => {
  const styles = useStyles();
  const { flagEnabled: hasDateNudge } = useGetFeatureFlag(featureFlagKeys.DELIVERY_DATE_NUDGE);
  const { merchant_id: merchantId, productList, selectedTOCVoucher, appliedTOCCRPVouchers = [] } = payload;
  // `goods` is the price before deals. The notes below need this price, because the delivery fee depends on it.
  const { goods, deals: saved, fees } = orderFigures(payload);
  const ofProducts = productList.flatMap(({ productInfo }) =>
    (productInfo.appliedCrpPromos ?? []).filter(({ discount }) => discount),
  );
  const deals = [...ofProducts, selectedTOCVoucher, ...appliedTOCCRPVouchers];
  // Don't count rewards without a promotion id. They are goals that the order has reached, not deals.
  const count = new Set(deals.flatMap((deal) => deal?.promotion_id || [])).size;
  const isZentaro = isZentaroFulFillment(payload);
  const minOrderAmount = toNumber(payload.minimum_order);
  return (
    <>
      {count > 0 && (
        <CostLine
          icon={iconNames.TAG}
          name={`${appStrings.SUPER_DEALS} x ${count}`}
          // A deal that gives coins doesn't lower the total, so no amount is shown for it.
          value={saved > 0 && <Text style={styles.saved}>{getFormattedPesos(-saved)}</Text>}
        />
      )}
      {isZentaro && hasDateNudge && (
        <EarliestDeliveryWithFee merchant={payload} fallbackText={texts.PLEASE_SELECT_ORDER} screenName={screenName} />
      )}
      {isZentaro ? (
        <OrderFreeDeliveryNote
          isVisible
          // A delivery fee means that this order arrives separately from the earlier order. The note then ignores the
          // earlier order.
          hasExistingOrder={payload.with_existing_order && fees === 0}
          hasMetMinAmount={hasMetMinimumOrderAmount(payload, goods)}
          cartAmount={goods}
          amountNoShippingFee={goods}
          merchantId={merchantId}
          minOrderAmount={minOrderAmount}
          screenName={screenName}
        />
      ) : (
        <NonZTDeliveryNote
          cartAmount={goods + fees}
          amountNoShippingFee={goods}
          hasError={false}
          merchantId={merchantId}
          minOrderAmount={minOrderAmount}
          screenName={screenName}
        />
      )}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  part: { gap: 6, marginBottom: 12 },
  ofSeveral: { gap: 2, paddingTop: 8, borderTopWidth: 1, borderTopColor: theme.borderTertiary },
  saved: { color: theme.accentText },
  total: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));
