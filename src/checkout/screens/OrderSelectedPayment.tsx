import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { usePayLater, useTokara } from '@/analytics/events/orders';
import { setTTIStartTime } from '@/analytics/timing';
import { MerchantDetails } from '@/checkout/components/details/MerchantDetails';
import { EnterAmountHeading } from '@/checkout/components/EnterAmountHeading';
import { useCurrentOrder } from '@/checkout/components/placing/purchaseOrder';
import { useDelayedStep } from '@/checkout/components/useDelayedStep';
import { useLeaveWithoutPayee } from '@/checkout/components/useLeaveWithoutPayee';
import { paymentForAmount } from '@/checkout/rules/payment/paymentOptions';
import { getOrderSelectedPaymentTexts, serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import {
  isCashLoanPayment,
  isMerchantsPayment,
  isPaymentTypeUsingLedra,
  isPaymentUsingLedra,
  isPaymentUsingTokara,
} from '@/checkout/rules/payment/paymentTests';
import {
  changePurchase,
  clearPurchase,
  updateAmountInfo,
  usePaymentDetailsSelector,
} from '@/checkout/state/paymentDetailsSlice';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { useShared } from '@/core/state/sharedContext';
import { dispatch } from '@/core/state/store';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';

const screenName = screenNames.DeductPesosActivity;

/** The screen where the owner types how much to pay, or how much of the chosen balance to use. */
const OrderSelectedPayment = ({ navigation }: ScreenProps<'OrderSelectedPayment'>) => {
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const {
    merchantId = '',
    serviceType = serviceTypes.MERCHANTS,
    eService = envConfig.DB_MERCHANTS,
    amountInfo = {},
    selectedMerchant = {},
    requiredLedraOption = {},
    dailyLimitInfo,
    selectedCreditOption,
    isBlocked = false,
  } = purchase;
  const isOrder = isMerchantsPayment(serviceType);
  const order = useCurrentOrder();
  // The amount typed here can become the total of the purchase. Keep the earlier total, so that the owner can come back
  // and type a higher amount.
  const [known] = useState(amountInfo.totalAmount ?? 0);
  const totalAmount = (isOrder && order?.figures.due) || known;
  const [payment] = useState(purchase.selectedPayment ?? {});
  const { mode = '' } = payment;
  const points = useLoadedCoins() ?? 0;
  const merchant = useShared(DataContext, ({ merchants }) => getMerchant(merchantId, merchants)) ?? selectedMerchant;
  const { runUsePaylaterEvent } = usePayLater();
  const { runUseTokaraEvent } = useTokara();
  const { isPausing, pause } = useDelayedStep();

  const keys = useRef<BottomSheet>(null);
  const [isKeyboardOpen, setKeyboardOpen] = useState(false);
  const handleToggleSheet = (isOpen = true) => {
    if (isOpen) showBottomSheetByRef(keys, 100);
    else closeBottomSheetByRef(keys, 100);
    setKeyboardOpen(isOpen);
  };
  const open = useEffectEvent(() => handleToggleSheet(Platform.OS !== 'ios'));
  useEffect(() => open(), []);

  useLeaveWithoutPayee(navigation);

  const onPressProceedButton = (entered: number) => {
    const modeValue = roundNumberToTwoDecimals(entered);
    handleToggleSheet(false);
    const parameters = { amount: totalAmount, current_screen_name: screenName };
    if (isPaymentUsingLedra(mode)) {
      const balance = { 'Current PayLater Balance': requiredLedraOption.ledraAmount ?? 0 };
      runUsePaylaterEvent({ parameters: { pay_later: modeValue, ...parameters, ...balance } });
    }
    if (isPaymentUsingTokara(mode)) {
      runUseTokaraEvent({ parameters: { tokara: modeValue, ...parameters, 'Current Tokara Balance': points } });
    }
    pause(1000, () => {
      changePurchase({
        amountInfo: { ...amountInfo, totalAmount: totalAmount || modeValue, modeValue },
        selectedPayment: mode ? paymentForAmount(payment, modeValue) : payment,
      });
      if (mode) return navigation.navigate('OrderPayment');
      setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
      navigation.navigate('PaymentDetails');
    });
  };

  const onPressBack = () => {
    if (isKeyboardOpen) return handleToggleSheet(false);
    if (!isOrder) clearPurchase();
    dispatch(updateAmountInfo({ modeValue: 0 }));
    navigation.goBack();
  };
  useBackHandler({ onPressBack });

  const { header, showMerchantDetails } = getOrderSelectedPaymentTexts({ type: serviceType, mode });
  return (
    <OrderTemplate
      headerTitle={header}
      screenName={screenName}
      metaDataParam={{ merchant_id: String(selectedMerchant.id ?? merchantId) }}
      onPressHeaderBack={onPressBack}
    >
      {showMerchantDetails && (
        <MerchantDetails
          merchant={merchant}
          eService={eService}
          displayAmount={isOrder}
          amount={totalAmount}
          paidBy={payment.title}
        />
      )}
      <EnterAmountHeading
        keyBoardRef={keys}
        handleToggleSheet={handleToggleSheet}
        isKeyboardOpen={isKeyboardOpen}
        onPressProceedButton={onPressProceedButton}
        isLoading={isPausing}
        selectedMode={mode}
        totalAmount={totalAmount}
        maxLimit={totalAmount}
        points={points}
        ledraAmount={requiredLedraOption.ledraAmount}
        ledraMinCredit={requiredLedraOption.ledraMinCredit}
        hasDailyAvailableLimit={dailyLimitInfo?.hasDailyLimit}
        selectedCreditOption={isPaymentTypeUsingLedra(payment.type) ? selectedCreditOption : undefined}
        serviceType={serviceType}
        hasPesosSymbol={isCashLoanPayment(serviceType)}
        disabled={isBlocked}
        isRimbo={requiredLedraOption.isRimbo}
        paymentPromoOption={payment.merchantPaymentProfile?.paymentPromoOption}
      />
    </OrderTemplate>
  );
};

export default OrderSelectedPayment;
