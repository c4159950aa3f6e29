import { useMemo } from 'react';
import { Text } from 'react-native';
import { EmptyCartList } from '@/cart/components/checkout/EmptyCartList';
import { useMultiCartOrderPayload } from '@/cart/components/checkout/useMultiCartOrderPayload';
import { screenTexts as texts } from '@/cart/screenTexts';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { OrderPerMerchantBlock } from '@/checkout/components/block/OrderPerMerchantBlock';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { screenNames } from '@/contract/screenNames';
import { LoadedList } from '@/ui/lists/LoadedList';
import { Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

/** The carts of all suppliers. */
const OrderHome = () => {
  const styles = useStyles();
  const suppliers = useGetMerchants();
  const { resolveMultiCartCheckoutPayload } = useMultiCartOrderPayload();
  const payloads = useMemo(() => resolveMultiCartCheckoutPayload(), [resolveMultiCartCheckoutPayload]);
  return (
    <SimpleTemplate headerTitle={texts.MY_CARTS} screenName={screenNames.MyCart} showCartButton={false}>
      {payloads.length > 0 && <Text style={styles.notice}>{texts.ORDER_HOME_NOTICE}</Text>}
      <LoadedList
        loaded={suppliers}
        data={payloads}
        keyExtractor={keyOf}
        renderItem={draw}
        empty={<EmptyCartList />}
        failedText={texts.CARTS_NOT_LOADED}
        style={payloads.length > 0 && styles.list}
        contentContainerStyle={styles.content}
      />
    </SimpleTemplate>
  );
};

export default OrderHome;

const keyOf = ({ merchant_id }: MerchantOrderPayload) => `cart-list-${merchant_id}`;
const draw = ({ item }: { item: MerchantOrderPayload }) => <OrderPerMerchantBlock payload={item} />;

const useStyles = createStyles((theme) => ({
  notice: {
    ...Typography.regularText,
    paddingTop: 4,
    paddingBottom: 12,
    paddingHorizontal: 14,
    fontSize: 13,
    lineHeight: 22,
    color: theme.textMid,
  },
  list: { backgroundColor: theme.backgroundColor },
  content: { gap: 8, paddingVertical: 8, paddingHorizontal: 14 },
}));
