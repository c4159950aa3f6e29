import { Text, View } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { AppliedPromotions } from '@/checkout/components/confirm/AppliedPromotions';
import { successTexts as texts } from '@/checkout/successTexts';
import type { OrderMeta } from '@/contract/records/order';
import type { Screens } from '@/core/routes';
import { parseJSONObjectString } from '@/core/values/json';
import { sum, toNumber } from '@/core/values/numbers';
import { Separator } from '@/ui/components/Separator';
import { ZTImage } from '@/ui/components/ZTImage';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { EarnedCoins } from './EarnedCoins';
import { OrderedItems } from './OrderedItems';
import { PaymentLines } from './PaymentLines';

/**
 * One supplier's placed order: its goods, how they are paid, and the coins that they earn. Despite its name, this
 * component doesn't suggest a next action.
 */
export const NextActionNudgeOrderSuccess = ({ order }: { order: Screens['OrderSuccess'] }) => {
  const styles = useStyles();
  const { merchantId, orderData, productsInOrder = [], figures, paymentConfiguration, vouchers = [] } = order;
  const { merchant } = useMerchant({ merchant_id: merchantId });
  // If the service doesn't name the coins, show those that the owner saw before ordering.
  const promised = sum(vouchers.map(({ totalRebateFromPromo }) => totalRebateFromPromo));
  const { rebate = promised } = parseJSONObjectString<OrderMeta>(orderData?.meta);
  return (
    <>
      <View style={styles.card}>
        <View style={styles.supplier}>
          {merchant.image ? <ZTImage source={{ uri: String(merchant.image) }} customStyles={styles.logo} /> : null}
          <View style={styles.words}>
            <Text style={styles.name}>{merchant.name}</Text>
            {orderData?.id && <Text style={styles.number}>{texts.ORDER_NUMBER(orderData.id)}</Text>}
          </View>
        </View>
        <Separator marginLeft={0} />
        <OrderedItems items={productsInOrder} />
        {figures && (
          <>
            <Separator marginLeft={0} />
            <PaymentLines figures={figures} paymentConfiguration={paymentConfiguration} />
            <AppliedPromotions vouchers={vouchers} showSimplifiedOrderFlowStyles isTakenOff />
          </>
        )}
      </View>
      <EarnedCoins coins={toNumber(rebate)} />
    </>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), paddingHorizontal: 14 },
  supplier: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 12 },
  logo: { width: 36, height: 36, borderRadius: 8 },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  number: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
