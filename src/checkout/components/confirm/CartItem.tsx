import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { type CartRow, groupCartsByMerchant } from '@/cart/rules/payloads/checkoutPayloads';
import { useGetDeliveryFee } from '@/cart/state/useGetDeliveryFee';
import { DataContext } from '@/catalog/state/dataContext';
import { productCategoriesSlice } from '@/catalog/state/productCategoriesSlice';
import { DeliveryOrderFrom } from '@/checkout/components/summary/DeliveryOrderFrom';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { SupplierLine } from '@/checkout/components/summary/SupplierLine';
import { orderFigures } from '@/checkout/rules/order/orderFigures';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { useShared } from '@/core/state/sharedContext';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { sum } from '@/core/values/numbers';
import { Separator } from '@/ui/components/Separator';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { CategoryName } from './CategoryName';
import { ItemInCart } from './ItemInCart';
import { Subtotal } from './Subtotal';

type Row = { payload: MerchantOrderPayload; part: 'start' | 'end' | CartRow };

interface CartItemProps {
  orderPayload?: readonly MerchantOrderPayload[];
  /** The promotions that the orders have. */
  vouchers?: readonly VoucherRecord[];
  /** Follows the last supplier. */
  footer?: ReactElement;
}

/** What is ordered from several suppliers, with the date and the total of each. */
export const CartItem = ({ orderPayload = [], vouchers, footer }: CartItemProps) => {
  const { runScrollScreen } = useScrollScreen();
  const categories = useSelector(productCategoriesSlice.selectors.categories);
  const merchants = useShared(DataContext, (data) => data.merchants);
  const rows = groupCartsByMerchant(orderPayload, categories, merchants).flatMap(({ items }, index): Row[] => {
    const payload = orderPayload[index]!;
    const parts: Row['part'][] = items.length ? ['start', ...items, 'end'] : [];
    return parts.map((part) => ({ payload, part }));
  });
  return (
    <ZTFlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={draw}
      ListHeaderComponent={<DeliveryOrderFrom showMerchant={false} />}
      ListFooterComponent={
        <View style={foot}>
          <Subtotal vouchers={vouchers} amount={sum(orderPayload.map(({ amount }) => amount))} />
          {footer}
        </View>
      }
      onScrollEndDrag={runScrollScreen}
    />
  );
};

const keyOf = ({ payload: { merchant_id }, part }: Row) => {
  if (typeof part === 'string') return `${part} ${merchant_id}`;
  return 'productInfo' in part ? part.productInfo.id : `category ${merchant_id} ${part.id}`;
};

const draw = ({ item: { payload, part } }: { item: Row }) => {
  if (part === 'start') return <Start payload={payload} />;
  if (part === 'end') return <End payload={payload} />;
  return 'productInfo' in part ? (
    <ItemInCart item={part} />
  ) : (
    <CategoryName name={part.name} disclaimer={part.disclaimer} />
  );
};

const Start = ({ payload }: Pick<Row, 'payload'>) => (
  <SupplierLine
    merchant={payload}
    itemCount={payload.productList.length}
    date={formatDate(payload.deliveryDates.find(({ selected }) => selected)?.date, dateFormats.MMMDDyyyyydddd)}
  />
);

/** The supplier's total, with all that makes it differ from its goods. */
const End = ({ payload }: Pick<Row, 'payload'>) => {
  const styles = useStyles();
  const { deals, fees, total } = orderFigures(payload);
  const { shippingFeeNameCOD } = useGetDeliveryFee({ merchant_id: payload.merchant_id });
  return (
    <>
      <View style={styles.total}>
        {deals > 0 && (
          <KeyValueText
            keyText={appStrings.SUPER_DEALS}
            valueText={getFormattedPesos(-deals)}
            valueStyles={styles.saved}
          />
        )}
        {fees > 0 && <KeyValueText keyText={shippingFeeNameCOD} valueText={getFormattedPesos(fees)} />}
        <KeyValueText
          keyText={appStrings.TOTAL}
          valueText={getFormattedPesos(total)}
          keyStyles={styles.sum}
          valueStyles={styles.sum}
        />
      </View>
      <Separator type="big" color={styles.gap.backgroundColor} />
    </>
  );
};

const foot = { paddingTop: 14 };

const useStyles = createStyles((theme) => ({
  total: {
    marginTop: 10,
    marginHorizontal: 14,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
  },
  saved: { color: theme.accentText },
  sum: { ...Typography.boldText, fontSize: 15, color: theme.textHigh },
  gap: { backgroundColor: theme.backgroundColor },
}));
