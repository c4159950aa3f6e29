import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { UnifiedCartCheckoutButton } from '@/cart/components/checkout/UnifiedCartCheckoutButton';
import { DeliveryOrderFrom } from '@/checkout/components/summary/DeliveryOrderFrom';
import { SupplierLine } from '@/checkout/components/summary/SupplierLine';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { VoucherRecord } from '@/contract/records/voucher';
import { appStrings } from '@/core/appStrings';
import { useShared } from '@/core/state/sharedContext';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { sum } from '@/core/values/numbers';
import { type CartRow, groupCartsByMerchant } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { DataContext } from '@/goods/state/dataContext';
import { productCategoriesSlice } from '@/goods/state/productCategoriesSlice';
import { Separator } from '@/ui/components/Separator';
import { ZTFlatList } from '@/ui/lists/ZTFlatList';
import { createStyles } from '@/ui/theme/createStyles';
import { CategoryName } from './CategoryName';
import { ItemInCart } from './ItemInCart';
import { Subtotal } from './Subtotal';

type Row = { payload: MerchantOrderPayload; part: 'start' | 'end' | CartRow };

interface CartItemProps {
  orderPayload?: readonly MerchantOrderPayload[];
  /** The promotions of the orders. */
  vouchers?: readonly VoucherRecord[];
  /** Shown after the last supplier. */
  footer?: ReactElement;
}

/** Despite its name, this is the whole list of ordered products, with the date and the total of each supplier. */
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
          <Subtotal isAfterTotals vouchers={vouchers} amount={sum(orderPayload.map(({ amount }) => amount))} />
          {footer}
        </View>
      }
      onScroll={runScrollScreen}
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

const End = ({ payload }: Pick<Row, 'payload'>) => {
  const styles = useStyles();
  return (
    <>
      <UnifiedCartCheckoutButton
        totalLabel={appStrings.TOTAL}
        merchantId={payload.merchant_id}
        orderPayload={[payload]}
        showCheckoutButton={false}
        containerStyles={styles.total}
        totalTextStyles={styles.sum}
      />
      <Separator type="big" color={styles.gap.backgroundColor} />
    </>
  );
};

const foot = { paddingTop: 14 };

const useStyles = createStyles((theme) => ({
  total: { marginTop: 10 },
  sum: { fontSize: 15 },
  gap: { backgroundColor: theme.backgroundColor },
}));
