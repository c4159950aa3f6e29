import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { withdrawDeals } from '@/checkout/components/success/afterOrder';
import { reportOrders } from '@/checkout/components/success/orderReport';
import { startOrderTour } from '@/checkout/components/success/waysOn';
import { isOrderParcelCancelled } from '@/checkout/rules/order/parcelTests';
import { successTexts as texts } from '@/checkout/successTexts';
import { iconNames } from '@/contract/names/iconNames';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PlacedOrder } from '@/contract/records/order';
import { isTOCRebatePromo } from '@/goods/rules/deals/kinds';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { MerchantItem } from './MerchantItem';

interface SeveralOrdersProps {
  orderPayload: readonly MerchantOrderPayload[];
  response?: PlacedOrder;
}

/**
 * Finishes orders of several suppliers after they are placed. It removes used deals, reports the orders, and shows new
 * owners where to find their first order.
 */
export const recordOrders = (payloads: readonly MerchantOrderPayload[]) => {
  const deals = payloads.flatMap(({ selectedTOCVoucher: deal }) => (isTOCRebatePromo(deal) ? deal?.promotion_id : []));
  withdrawDeals(deals);
  reportOrders(payloads);
  startOrderTour();
};

/** A supplier that has refused its part of the order. */
const RefusedOrder = ({ merchantId }: { merchantId: string }) => {
  const styles = useStyles();
  const { merchant } = useMerchant({ merchant_id: merchantId });
  return (
    <View style={styles.card} accessibilityRole="alert">
      <FAIcon icon={iconNames.CIRCLE_EXCLAMATION} size={18} color={styles.text.color} />
      <View style={styles.words}>
        <Text style={styles.name}>{merchant.name}</Text>
        <Text style={styles.text}>{texts.REFUSED}</Text>
      </View>
    </View>
  );
};

/** The orders of several suppliers that were placed together. `orderPayload` lacks those that were refused. */
export const NextActionNudgeMultiOrderSuccess = ({ orderPayload, response }: SeveralOrdersProps) => {
  useEffect(() => {
    if (orderPayload.length) recordOrders(orderPayload);
  }, []);
  const placed = orderPayload.map(({ merchant_id }) => merchant_id);
  const refused = (response?.parcels ?? []).flatMap(({ merchant_id, status }) =>
    isOrderParcelCancelled(status) && !placed.includes(String(merchant_id)) ? String(merchant_id) : [],
  );
  return (
    <>
      {[...new Set(refused)].map((merchantId) => (
        <RefusedOrder key={merchantId} merchantId={merchantId} />
      ))}
      {orderPayload.map((payload) => (
        <MerchantItem key={payload.merchant_id} merchantOrderItem={payload} response={response} />
      ))}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    flexDirection: 'row',
    gap: 8,
    padding: 14,
    borderColor: theme.negativeBase,
    backgroundColor: theme.negativeBG,
  },
  words: { flex: 1, gap: 4 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.errorText },
}));
