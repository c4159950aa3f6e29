import { screenTexts as texts } from '@/cart/screenTexts';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { EmptyCart } from '@/core/appTexts/ordering';
import { ZTEmptyList } from '@/ui/components/ZTEmptyList';

/** A cart without goods, and the way to them. */
export const EmptyCartList = () => {
  const { navigateToMerchantHome } = useMerchant();
  return (
    <ZTEmptyList
      title={EmptyCart.title}
      message={EmptyCart.message}
      displayButton
      buttonLabel={texts.ORDER_NOW_CAPITAL}
      onButtonPress={() => navigateToMerchantHome()}
    />
  );
};
