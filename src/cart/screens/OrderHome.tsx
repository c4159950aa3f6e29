import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useViewComponentTTI } from '@/analytics/timing';
import { CartFlashMessage } from '@/cart/components/checkout/CartFlashMessage';
import { CartList } from '@/cart/components/checkout/CartList';
import { CartListNotice } from '@/cart/components/checkout/CartListNotice';
import { checkOutTicked } from '@/cart/components/checkout/checkOutTicked';
import { RepeatOrderAddToCartModal } from '@/cart/components/checkout/RepeatOrderAddToCartModal';
import { UnifiedCartCheckoutButton } from '@/cart/components/checkout/UnifiedCartCheckoutButton';
import { useOrderPayloads } from '@/cart/components/checkout/useOrderPayloads';
import { screenTexts as texts } from '@/cart/screenTexts';
import { DeliveryDateReservationNudgeWrapper } from '@/checkout/components/DeliveryDateReservationNudgeWrapper';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { RestingStore } from '@/core/state/RestingStore';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useWaitForDeals } from '@/vouchers/components/useWaitForDeals';

const screenName = screenNames.MyCart;

/** The carts of all suppliers. This screen doesn't render while another screen covers it. */
const OrderHome = (props: ScreenProps<'OrderHome'>) => (
  <RestingStore>
    <AllCarts {...props} />
  </RestingStore>
);

export default OrderHome;

const AllCarts = ({ route, navigation }: ScreenProps<'OrderHome'>) => {
  const {
    isRepeatOrderFlow = false,
    selectedOrderQuantity,
    goToAccountHome = false,
    ttiTimeStart,
  } = route.params ?? {};
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const isCartEmpty = useSelector((state: object) => !Object.keys(myCartSlice.selectors.objProductList(state)).length);
  const { orderPayload, onPayloadChanged } = useOrderPayloads();
  const { areDealsAwaited, openAfterDeals } = useWaitForDeals(() => checkOutTicked(orderPayload));
  const [isBannerShown, setBannerShown] = useState(isRepeatOrderFlow);
  const hasCarts = orderPayload.length > 0;
  useViewComponentTTI({
    predicate: hasCarts || isCartEmpty,
    isDoneTTI: useRef(false),
    startTimeToInteractionKey: storageKeys.TTI_START_MY_CART,
    startTime: ttiTimeStart,
    componentName: 'OrderHome',
    screenName,
  });

  const onPressBack = () => {
    if (isRepeatOrderFlow)
      navigation.navigate('Products', { screen: isCrumbo() || isNuro() ? 'Vudarur' : 'ProductHome' });
    else if (goToAccountHome) navigation.navigate('AccountHome');
    else navigation.goBack();
  };

  return (
    <SimpleTemplate
      headerTitle={texts.MY_CARTS}
      screenName={screenName}
      showCartButton={false}
      onPressBack={onPressBack}
    >
      {isBannerShown ? (
        <RepeatOrderAddToCartModal skuLength={selectedOrderQuantity} onCloseModal={() => setBannerShown(false)} />
      ) : (
        hasCarts && <CartListNotice />
      )}
      <CartList
        orderPayload={orderPayload}
        onPayloadChanged={onPayloadChanged}
        isCartEmpty={isCartEmpty}
        screenName={screenName}
      />
      <CartFlashMessage />
      <DeliveryDateReservationNudgeWrapper screenName={screenName} />
      {isSimplified && hasCarts && (
        <UnifiedCartCheckoutButton
          totalLabel={texts.NET_TOTAL}
          onPressCheckout={openAfterDeals}
          isLoading={areDealsAwaited}
          orderPayload={orderPayload}
        />
      )}
    </SimpleTemplate>
  );
};
