import { useMemo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useScrollScreen } from '@/analytics/viewing/scrollEvents';
import { screenTexts as texts } from '@/cart/screenTexts';
import { VerticalRecommendedProducts } from '@/catalog/components/loading/VerticalRecommendedProducts';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { OrderPerMerchantBlock } from '@/checkout/components/block/OrderPerMerchantBlock';
import { RecommendationsSource } from '@/contract/catalog';
import { customBannerIds } from '@/contract/names/analyticsNames';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { envConfig } from '@/core/settings/envConfig';
import type { PayloadChange } from '@/goods/rules/cart/payloads/checkoutPayloads';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useIsPainted } from '@/ui/components/afterFirstPaint';
import { LoadedList } from '@/ui/lists/LoadedList';
import { createStyles } from '@/ui/theme/createStyles';
import { ViewportTracker } from '@/ui/viewport/ViewportTracker';
import { TOCCNudgeWrapper } from '@/vouchers/components/checkoutVoucher/TOCCNudgeWrapper';
import { CartsLoader } from './CartsLoader';
import { EmptyCartList } from './EmptyCartList';
import { GoodsWithoutSupplier } from './GoodsWithoutSupplier';

interface CartListProps {
  orderPayload: readonly MerchantOrderPayload[];
  onPayloadChanged: (change: PayloadChange) => void;
  /** True if the cart is empty. An empty cart is shown at once, without waiting for the suppliers. */
  isCartEmpty: boolean;
  screenName: string;
}

/**
 * A supplier's order, or one of two other rows. 'none' is the row of an empty cart. 'undelivered' lists products whose
 * suppliers don't deliver now.
 */
type Row = MerchantOrderPayload | 'none' | 'undelivered';
const none = ['none'] as const;

/** A block for each supplier in the cart. */
export const CartList = ({ orderPayload, onPayloadChanged, isCartEmpty, screenName }: CartListProps) => {
  const styles = useStyles();
  const { runScrollScreen } = useScrollScreen();
  const suppliers = useGetMerchants();
  const isPainted = useIsPainted();
  const cart = useSelector(myCartSlice.selectors.objProductList);
  const undelivered = useMemo(() => {
    const ids = suppliers.data && new Set(suppliers.data.map(({ id }) => id));
    return ids ? Object.values(cart).filter(({ merchant_id }) => !ids.has(merchant_id)) : [];
  }, [cart, suppliers.data]);
  const carts: readonly Row[] = undelivered.length ? [...orderPayload, 'undelivered'] : orderPayload;
  const rows = isCartEmpty ? none : carts;
  return (
    <ViewportTracker style={[styles.list, orderPayload.length > 0 && styles.filled]}>
      <LoadedList
        loaded={suppliers}
        data={rows}
        keyExtractor={keyOf}
        renderItem={({ item }) => {
          if (item === 'undelivered') return <GoodsWithoutSupplier goods={undelivered} />;
          if (item === 'none') {
            return (
              <View style={styles.none}>
                <EmptyCartList screenName={screenName} />
              </View>
            );
          }
          return (
            <View>
              <OrderPerMerchantBlock
                item={item}
                orderPayload={orderPayload}
                onPayloadChanged={onPayloadChanged}
                screenName={screenName}
              />
              <TOCCNudgeWrapper
                showCheckout={false}
                screenName={screenName}
                bannerName={customBannerIds.CHECKOUT_BANNER}
                merchantId={item.merchant_id}
                containerStyle={styles.offer}
              />
            </View>
          );
        }}
        empty={<EmptyCartList screenName={screenName} />}
        failedText={texts.CARTS_NOT_LOADED}
        skeleton={<CartsLoader />}
        ListFooterComponent={
          <View style={!rows.length && styles.alone}>
            {isPainted && (
              <VerticalRecommendedProducts
                source={RecommendationsSource.ORDER_HOME}
                merchantId={envConfig.ZT_DEFAULT_MERCHANT_ID}
              />
            )}
          </View>
        }
        contentContainerStyle={styles.content}
        onScroll={runScrollScreen}
        scrollEventThrottle={16}
      />
    </ViewportTracker>
  );
};

const keyOf = (row: Row) => (typeof row === 'string' ? row : `cart-list-${row.merchant_id}`);

const useStyles = createStyles((theme) => ({
  list: { flex: 1 },
  filled: { backgroundColor: theme.backgroundColor },
  none: { marginHorizontal: -14, paddingTop: 16, paddingBottom: 8 },
  offer: { marginTop: 8, borderRadius: 12 },
  // An empty list has no margins, so its footer needs some.
  alone: { marginTop: 16, marginHorizontal: 14 },
  content: { gap: 8, paddingVertical: 8, paddingHorizontal: 14 },
}));
