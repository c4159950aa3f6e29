import { View } from 'react-native';
import { isCheckoutAllowed, validateProductsMinQtyAddToCart } from '@/cart/rules/minimumOrder';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { LargeButton } from '@/ui/components/LargeButton';
import { createStyles } from '@/ui/theme/createStyles';
import { BlockHead } from './BlockHead';
import { MissingForMinimum } from './MissingForMinimum';
import { ThumbnailGallery } from './ThumbnailGallery';

/** What the cart holds of one supplier, and the way to order it. */
export const OrderPerMerchantBlock = ({ payload }: { payload: MerchantOrderPayload }) => {
  const styles = useStyles();
  const { id: merchantId, name: merchantName = '', productList, amount, with_existing_order } = payload;
  const { navigateToMerchantHome } = useMerchant({ merchant_id: merchantId });
  const viewCart = () => navigate('OrderPerMerchant', { merchantId, merchantName });
  const checkout = () => {
    if (validateProductsMinQtyAddToCart(productList)) navigate('OrderConfirm', { merchantId, merchantName });
    else viewCart();
  };
  return (
    <View style={styles.card}>
      <BlockHead payload={payload} onEdit={viewCart} />
      <ThumbnailGallery productList={productList} onPressMore={viewCart} />
      {isCheckoutAllowed(payload, amount, with_existing_order) ? (
        <LargeButton label={appStrings.CHECKOUT} onPress={checkout} buttonTestID={`checkout-${merchantId}`} />
      ) : (
        <MissingForMinimum payload={payload} onAddItems={() => navigateToMerchantHome()} />
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
}));
