import { useSelector } from 'react-redux';
import { useCashNotice, useCurrentOrders } from '@/cart/components/checkout/useOrderPayloads';
import { PayButton } from '@/checkout/components/PayButton';
import { useHandleBackButtonClick } from '@/checkout/components/placing/useHandleBackButtonClick';
import { paymentTexts } from '@/checkout/paymentTexts';
import type { OrderContext } from '@/checkout/routes';
import { isOnCredit, withCreditFees } from '@/checkout/rules/order/balancesLeft';
import { testIds } from '@/checkout/testIds';
import type { Navigation } from '@/core/navigation';
import { loadCreditStanding } from '@/credit/requests/startUpCredit';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { joinTerms, useTerms } from '@/services/payments/useTerms';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { Separator } from '@/ui/components/Separator';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { appliedVouchers } from './appliedVouchers';
import { CartItem } from './CartItem';
import { ConfirmFrame } from './ConfirmFrame';
import { OrderPaymentSummary } from './OrderPaymentSummary';
import { usePlaceOrders } from './usePlaceOrders';

interface ConfirmOrdersProps {
  context: OrderContext;
  navigation: Navigation;
}

const none: OrderContext['orderPayload'] = [];

/**
 * The screen for placing orders from several suppliers together. The owner has already chosen the dates and payments in
 * the cart.
 */
export const ConfirmOrders = ({ context: { merchantId, orderPayload = none }, navigation }: ConfirmOrdersProps) => {
  const orders = useCurrentOrders(orderPayload);
  const chosen = orders.filter(({ isSelected, merchant_id }) => isSelected && merchant_id);
  const payloads = withCreditFees(chosen, useSelector(creditServicesSlice.selectors.creditServices));
  // Check `orderPayload`, because it has the payments that the owner chose. In `orders`, credit may have changed to
  // cash.
  const isByCredit = orderPayload.some(isOnCredit);
  const credit = useTerms(loadCreditStanding, isByCredit && 'credit');
  const { placeOrders, loading } = usePlaceOrders(payloads);
  useHandleBackButtonClick({ loading });
  // While the orders are being placed, don't tell the owner that an order changes to cash. It may only seem so, because
  // the orders have already used the coins or the credit.
  useCashNotice(loading ? orderPayload : orders, orderPayload);
  const vouchers = appliedVouchers(payloads);
  return (
    <ConfirmFrame
      isEmpty={!payloads.length}
      merchantId={merchantId}
      onEditCart={() => navigation.navigate('OrderHome')}
    >
      <CartItem
        orderPayload={payloads}
        vouchers={vouchers}
        footer={
          <>
            {vouchers.some(({ voucher_code }) => voucher_code) && (
              <Separator marginLeft={14} marginRight={14} marginVertical={8} />
            )}
            <OrderPaymentSummary orderPayload={payloads} merchantId={merchantId} containerStyles={styles.summary} />
          </>
        }
      />
      <ScreenFoot>
        <PayButton
          asked={joinTerms(isByCredit ? [credit] : [])}
          label={paymentTexts.PLACE_ORDER}
          onPay={() => navigation.isFocused() && placeOrders()}
          isLoading={loading}
          buttonTestID={testIds.CONFIRM_ORDER_SCREEN.CONFIRM}
        />
      </ScreenFoot>
      <LoadingModal show={loading} message={paymentTexts.PLACING_ORDER} />
    </ConfirmFrame>
  );
};

const styles = { summary: { paddingBottom: 12, paddingHorizontal: 14 } };
