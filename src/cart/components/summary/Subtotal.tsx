import { useEffect } from 'react';
import { View } from 'react-native';
import { useViewMerchantCart } from '@/analytics/events/cart';
import { RebateSummary } from '@/cart/components/checkout/RebateSummary';
import { getCartDeliveryFee } from '@/cart/rules/deliveryFee';
import { isCheckoutAllowed } from '@/cart/rules/minimumOrder';
import { screenTexts as texts } from '@/cart/screenTexts';
import { useCartDataPerMerchant } from '@/cart/state/useCartDataPerMerchant';
import { useGetDeliveryFee } from '@/cart/state/useGetDeliveryFee';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { OrderValueDetailsLoader } from '@/checkout/components/summary/OrderValueDetailsLoader';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { appStrings } from '@/core/appStrings';
import { isNuro } from '@/core/settings/editions';
import { getFormattedPesos } from '@/core/values/money';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface SubtotalProps {
  merchant: MerchantRecord;
  deliveryDates?: readonly DeliveryDate[];
}

/** The foot of a supplier's cart that is checked out together with others. */
export const Subtotal = ({ merchant, deliveryDates }: SubtotalProps) => {
  const styles = useStyles();
  const { id: merchantId } = merchant;
  const cart = useCartDataPerMerchant({ merchantId });
  const { amount, amountNoShippingFee, totalDiscountAvailed, rebate, promoRebate } = cart;
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: merchantId });
  const { runEventViewMerchantCart } = useViewMerchantCart();
  useEffect(() => {
    runEventViewMerchantCart({
      ...{ amount, merchantId, promoRebate, rebate },
      subcategory_ids: Object.values(cart.sub_category_id),
      category_ids: Object.values(cart.category_id),
      product_ids: Object.values(cart.product_id),
      brand_ids: Object.values(cart.brand_id),
    });
  }, [amount]);
  const fee = getCartDeliveryFee(merchant, amountNoShippingFee + cart.crpDiscount, deliveryDates);
  const isAllowed = isCheckoutAllowed(merchant, amountNoShippingFee, merchant.with_existing_order);
  const whatIsMissing = <OrderValueDetailsLoader merchant={merchant} deliveryDates={deliveryDates} showFreeDelCard />;
  return (
    <View style={styles.foot}>
      {!isAllowed && whatIsMissing}
      <KeyValueText
        keyText={texts.ORDER_SUBTOTAL}
        valueText={getFormattedPesos(amountNoShippingFee)}
        keyStyles={styles.name}
        valueStyles={styles.subtotal}
      />
      {totalDiscountAvailed > 0 && (
        <KeyValueText
          keyText={`${appStrings.DISCOUNT}:`}
          valueText={getFormattedPesos(-totalDiscountAvailed)}
          valueStyles={styles.saved}
        />
      )}
      {fee > 0 && <KeyValueText keyText={shippingFeeNameCOD} valueText={getFormattedPesos(fee)} />}
      {isAllowed && whatIsMissing}
      <RebateSummary
        label={texts.TOTAL_TOKARA_EARNED}
        value={cart.totalPromotionRebates + cart.regRebate - cart.crpRebate}
        textColor={styles.earned.color}
        showTokaraIcon={!isNuro()}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  foot: {
    gap: 4,
    paddingTop: 10,
    paddingBottom: 12,
    paddingHorizontal: 14,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  name: { ...Typography.boldText, fontSize: 15, lineHeight: 32, color: theme.textHigh },
  subtotal: { ...Typography.boldText, fontSize: 20, lineHeight: 32, color: theme.textHigh },
  saved: { color: theme.accentText },
  earned: { color: theme.warningText },
}));
