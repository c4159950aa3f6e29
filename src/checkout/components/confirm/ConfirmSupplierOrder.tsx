import { useLayoutEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useConfirmOrder, useFMCGConfirmOrder } from '@/analytics/events/cart';
import { getCurrentTime } from '@/analytics/timing';
import { OrderValueDetailsLoader } from '@/checkout/components/summary/OrderValueDetailsLoader';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { dateTexts } from '@/checkout/dateTexts';
import { recentDates } from '@/checkout/requests/deliveryDateDocuments';
import { useGetDeliveryDates } from '@/checkout/requests/useGetDeliveryDates';
import type { OrderContext } from '@/checkout/routes';
import { checkoutSlice, setSelectedTOCId, setSelectedTOCMerchantId } from '@/checkout/state/checkoutSlice';
import { useSupplierOrder } from '@/checkout/state/useSupplierOrder';
import { testIds } from '@/checkout/testIds';
import { screenNames } from '@/contract/names/screenNames';
import type { DeliveryDate } from '@/contract/records/order';
import type { Navigation } from '@/core/navigation';
import { dispatch } from '@/core/state/store';
import { usePending } from '@/core/usePending';
import { isCheckoutAllowed } from '@/goods/rules/cart/minimumOrder';
import { orderFigures } from '@/goods/rules/cart/orderFigures';
import { isZentaroFMCGById, isZentaroFulFillment } from '@/goods/rules/merchants/merchantHelpers';
import { useGetStoreTier } from '@/profile/requests/useGetStoreTier';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { NetworkErrorModal } from '@/ui/modals/NetworkErrorModal';
import { Toast } from '@/ui/overlays/Toast';
import { appliedVouchers } from './appliedVouchers';
import { ConfirmFrame } from './ConfirmFrame';
import { IterateProductsInCart } from './IterateProductsInCart';
import { OrderTotals } from './OrderTotals';
import { SubmitDetailsConfirmationModal } from './SubmitDetailsConfirmationModal';
import { getStoreDetails, isStoreComplete } from './storeDetails';

const screenName = screenNames.ConfirmOrderActivity;

interface ConfirmSupplierOrderProps {
  context: OrderContext;
  navigation: Navigation;
}

/** The deal with which the screen was opened, until the owner chooses another deal. */
const useChosenDeal = (merchantId: string, opened = '') => {
  useLayoutEffect(() => {
    dispatch(setSelectedTOCId(opened));
    dispatch(setSelectedTOCMerchantId(merchantId));
  }, [merchantId, opened]);
  return useSelector(checkoutSlice.selectors.selectedTOCVoucherId);
};

/** The screen for checking one supplier's order. The owner chooses the date and the payment on the next screens. */
export const ConfirmSupplierOrder = ({ context, navigation }: ConfirmSupplierOrderProps) => {
  const { merchantId = '', merchantName = '' } = context;
  const selectedTOCId = useChosenDeal(merchantId, context.selectedTOCId);
  const order = useSupplierOrder({ ...context, selectedTOCId });
  const figures = useMemo(() => orderFigures(order), [order]);
  // Check again whether the cart is large enough for an order, because some goods may have sold out.
  const isEnough = isCheckoutAllowed(order, order.amount, context.hasExistingOrder || order.with_existing_order);
  const { runEventConfirmOrder } = useConfirmOrder();
  const { runFMCGConfirmOrder } = useFMCGConfirmOrder();
  const [areDatesMissing, setDatesMissing] = useState(false);
  const [areDetailsAsked, setDetailsAsked] = useState(false);

  const reportConfirmation = (available_delivery_dates: readonly DeliveryDate[]) => {
    const ids = (map: Readonly<Record<string, string>>) => (isZentaroFulFillment(order) ? Object.values(map) : []);
    const confirmation = {
      amount: order.amount,
      merchantId,
      promoRebate: order.promoRebate,
      category_ids: ids(order.category_id),
      subcategory_ids: ids(order.sub_category_id),
      brand_ids: ids(order.brand_id),
      product_ids: ids(order.product_id),
      available_delivery_dates,
      current_screen_name: screenName,
    };
    runEventConfirmOrder(confirmation);
    if (isZentaroFMCGById(merchantId)) runFMCGConfirmOrder(confirmation);
  };

  const navigateToCompleteProfile = () =>
    navigation.navigate('CompleteStoreProfile', { ...context, dataObject: getStoreDetails() });

  const navigateIfHasDeliveryDates = (deliveryDatesData: readonly DeliveryDate[]) => {
    reportConfirmation(deliveryDatesData);
    if (!isStoreComplete(getStoreDetails())) return setDetailsAsked(true);
    navigation.navigate('OrderDelivery', {
      ...context,
      selectedTOCId,
      deliveryFee: order.deliveryFee,
      tocDiscount: figures.deals,
      deliveryDatesData,
      ttiTimeStart: getCurrentTime(),
      totalAmount: figures.due,
    });
  };

  const { pending, waitFor, leave, isAwaited } = usePending();
  const { refetchDeliveryDays } = useGetDeliveryDates({
    handleOnCompleGetDeliveryDate: (dates) => isAwaited() && navigateIfHasDeliveryDates(dates),
    handleOnErrorGetDeliveryDate: () => isAwaited() && setDatesMissing(true),
    ...recentDates,
  });

  const { getStoreTier } = useGetStoreTier();
  const onToDeliveryDetails = () => {
    setDatesMissing(false);
    if (!order.productList.length) return Toast({ message: texts.THE_CART_IS_EMPTY });
    waitFor(dateTexts.LOADING_DELIVERY_DATES, async () => {
      // The store's details may seem incomplete only because the store's tier isn't loaded yet. So load the tier now.
      if (!isStoreComplete(getStoreDetails()) && (await getStoreTier())?.error) return;
      if (isAwaited()) await refetchDeliveryDays({ variables: { merchant_id: merchantId } });
    });
  };

  const onViewCartPress = () => {
    const { routes, index } = navigation.getState();
    const cart = { merchantId, merchantName };
    if (routes.some(({ name }) => name === 'OrderPerMerchant')) return navigation.navigate('OrderPerMerchant', cart);
    // Close the list of deals, because it was made for the old cart.
    if (routes[index - 1]?.name === 'AllVouchers') navigation.pop();
    navigation.replace('OrderPerMerchant', cart);
  };

  // Memoise the lines, so that they don't render again while the dates are loading.
  const lines = useMemo(
    () => (
      <IterateProductsInCart
        merchant={order}
        vouchers={appliedVouchers([order])}
        cartData={{ productList: order.productList, amountNoShippingFee: figures.goods }}
        footer={<OrderTotals figures={figures} merchantId={merchantId} />}
      />
    ),
    [order, figures, merchantId],
  );

  return (
    <ConfirmFrame isEmpty={!order.productList.length} merchantId={merchantId} onEditCart={onViewCartPress}>
      {lines}
      <ScreenFoot>
        {!isEnough && <OrderValueDetailsLoader merchant={order} />}
        <LargeButton
          label={isEnough ? texts.CHOOSE_DATE : texts.EDIT_CART}
          onPress={isEnough ? onToDeliveryDetails : onViewCartPress}
          isLoading={Boolean(pending)}
          buttonTestID={testIds.CONFIRM_ORDER_SCREEN.CONFIRM}
        />
      </ScreenFoot>
      <LoadingModal show={Boolean(pending)} message={pending} onCloseModal={leave} />
      {areDatesMissing && (
        <NetworkErrorModal title={dateTexts.UNABLE_TO_GET_DELIVERY_DATES} onCloseModal={onToDeliveryDetails} />
      )}
      <SubmitDetailsConfirmationModal
        showCompleteRequirementsModal={areDetailsAsked}
        setShowModal={setDetailsAsked}
        navigateToCompleteProfile={navigateToCompleteProfile}
        screenName={screenName}
      />
    </ConfirmFrame>
  );
};
