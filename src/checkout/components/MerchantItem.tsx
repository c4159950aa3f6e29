import { Text, View } from 'react-native';
import { ItemInCart } from '@/checkout/components/success/ItemInCart';
import { PaymentLines } from '@/checkout/components/success/PaymentLines';
import { onTrackOrder } from '@/checkout/components/success/waysOn';
import { paymentConfiguration } from '@/checkout/rules/payment/paymentConfiguration';
import { successTexts as texts } from '@/checkout/successTexts';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PlacedOrder } from '@/contract/records/order';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { Separator } from '@/ui/components/Separator';
import { ZTImage } from '@/ui/components/ZTImage';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface MerchantItemProps {
  merchantOrderItem: MerchantOrderPayload;
  response?: PlacedOrder;
}

/** One supplier's order. It was placed together with the orders from other suppliers. */
export const MerchantItem = ({ merchantOrderItem: payload, response }: MerchantItemProps) => {
  const styles = useStyles();
  const { merchant_id, image, name, productList, deliveryDates } = payload;
  const isOwn = (one: { merchant_id?: string }) => String(one.merchant_id) === String(merchant_id);
  const parcel = response?.parcels?.find(isOwn);
  const date = deliveryDates.find(({ selected }) => selected)?.date;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {image ? <ZTImage source={{ uri: String(image) }} customStyles={styles.logo} /> : null}
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          {date && (
            <Text style={styles.label}>{`${texts.IT_ARRIVES_ON} ${formatDate(date, dateFormats.dddMMMD)}`}</Text>
          )}
          {response?.merge_with?.some(isOwn) && <Text style={styles.note}>{texts.MERGED}</Text>}
        </View>
        {parcel && (
          <TouchableOpacity
            style={styles.button}
            onPress={() => onTrackOrder({ id: response?.id, parcels: [parcel] })}
            accessibilityRole="button"
            accessibilityLabel={`${texts.OPEN_ORDER} ${name}`}
          >
            <Text style={styles.buttonText}>{texts.OPEN_ORDER}</Text>
          </TouchableOpacity>
        )}
      </View>
      <Separator marginLeft={0} />
      {productList.map((item) => (
        <ItemInCart key={item.productInfo.id} item={item} />
      ))}
      <Separator marginLeft={0} />
      <PaymentLines figures={orderFigures(payload)} paymentConfiguration={paymentConfiguration([payload])} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), paddingHorizontal: 14 },
  head: { ...Containers.rowStartCenter, gap: 12, paddingVertical: 12 },
  logo: { width: 40, height: 40, borderWidth: 1, borderRadius: 8, borderColor: theme.borderTertiary },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.accentText },
  button: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  buttonText: { ...Typography.semiBoldText, ...TextSize.row, color: theme.primaryBase },
  label: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
}));
