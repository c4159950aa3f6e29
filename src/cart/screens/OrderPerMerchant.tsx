import { useRef } from 'react';
import { click_button } from '@/analytics/events/popups';
import { ttiComponentNames } from '@/analytics/timingNames';
import { CartFlashMessage } from '@/cart/components/checkout/CartFlashMessage';
import { CheckOutButton, type FreeDeliveryData } from '@/cart/components/checkout/CheckOutButton';
import { ItemProductListCart } from '@/cart/components/lines/ItemProductListCart';
import { MerchantDetailsNudge } from '@/cart/components/summary/MerchantDetailsNudge';
import { Subtotal } from '@/cart/components/summary/Subtotal';
import type { ChosenAmongCarts } from '@/cart/routes';
import { screenTexts as texts } from '@/cart/screenTexts';
import { testIds } from '@/cart/testIds';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { OrderingMerchant } from '@/catalog/components/pieces/OrderingMerchant';
import { useGetMerchants } from '@/catalog/requests/merchants';
import { OrderValueDetailsLoader } from '@/checkout/components/summary/OrderValueDetailsLoader';
import { paymentTexts } from '@/checkout/paymentTexts';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { MerchantRecord } from '@/contract/records/merchant';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { useLineIds } from '@/goods/state/useLineIds';
import { useIsPainted } from '@/ui/components/afterFirstPaint';
import { useKeyboardListener } from '@/ui/hooks/useKeyboardListener';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ReservedRoom } from '@/ui/loaders/ReservedRoom';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.KartActivity;

/** The cart of one supplier, where the owner changes quantities. */
const MyOrders = ({ route }: ScreenProps<'OrderPerMerchant'>) => {
  const { merchantId = '', hasExistingOrder, dealId, deliveryDates } = route.params;
  return merchantId ? <SupplierCart {...{ merchantId, hasExistingOrder, dealId, deliveryDates }} /> : null;
};

export default MyOrders;

interface SupplierCartProps extends ChosenAmongCarts {
  merchantId: string;
  hasExistingOrder?: boolean;
}

const SupplierCart = ({ merchantId, hasExistingOrder, ...chosen }: SupplierCartProps) => {
  // A ref is enough, because a change of this data needs no new render.
  const freeDeliveryData = useRef<FreeDeliveryData>(undefined);
  const { merchant, navigateToMerchantHome } = useMerchant({ merchant_id: merchantId });
  const isKeyboardShown = useKeyboardListener();
  // Show the total only after the products have appeared, because adding up a large cart takes a moment.
  const isPainted = useIsPainted();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const suppliers = useGetMerchants();
  const hasLines = useLineIds(merchantId).length > 0;
  const hasGoods = hasLines && Boolean(merchant.id);
  const isSupplierMissing = hasLines && !merchant.id;

  const onAddItems = () => {
    click_button({
      parameters: { 'Button Name': ttiComponentNames.ADD_ITEMS, merchantId, current_screen_name: screenName },
    });
    navigateToMerchantHome();
  };

  return (
    <SimpleTemplate
      screenName={screenName}
      metaDataParam={{ merchant_id: merchantId }}
      testID={screenName}
      showCartButton={false}
      customMidTextComponent={() => (
        <OrderingMerchant topText={appStrings.ORDERING_FROM} merchant={merchant} merchantNameNumOfLines={1} />
      )}
      showCustomButton
      customButtonProps={{
        iconName: iconNames.PLUS,
        text: appStrings.ADD_ITEMS,
        onPress: onAddItems,
        testID: testIds.ADD_ITEMS,
      }}
    >
      <ReservedRoom
        name="cart note"
        isLate={isSupplierMissing && suppliers.status === 'loading'}
        usualHeight={50}
        style={styles.value}
      >
        {hasGoods &&
          (isSimplified ? (
            <MerchantDetailsNudge
              merchant={merchant}
              deliveryDate={formatDate(merchant.earliest_delivery_day, dateFormats.dddMMMD)}
              onPress={() => navigateToMerchantHome()}
            />
          ) : (
            <OrderValueDetailsLoader merchant={merchant as MerchantRecord} showFreeDelCard />
          ))}
      </ReservedRoom>
      <ItemProductListCart merchantId={merchantId} />
      <CartFlashMessage />
      {isPainted &&
        !isKeyboardShown &&
        hasGoods &&
        (isSimplified ? (
          <Subtotal
            merchant={merchant as MerchantRecord}
            freeDeliveryData={freeDeliveryData.current}
            hasExistingOrder={hasExistingOrder || merchant.with_existing_order}
            {...chosen}
          />
        ) : (
          <CheckOutButton
            merchantId={merchantId}
            handleFreeDelivery={(data) => {
              freeDeliveryData.current = data;
            }}
            screenName={screenName}
          />
        ))}
      {isSupplierMissing && suppliers.status !== 'loading' && (
        <LoadFailed
          isSmall
          text={suppliers.status === 'loaded' ? texts.NOT_DELIVERED_NOW : paymentTexts.SUPPLIER_NOT_LOADED}
          onTryAgain={suppliers.reload}
        />
      )}
    </SimpleTemplate>
  );
};

const styles = { value: { paddingHorizontal: 14 } };
