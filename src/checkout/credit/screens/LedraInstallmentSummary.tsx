import { useEffect, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { useEservPaymentHandler } from '@/checkout/components/choice/useEservPaymentHandler';
import { isDateToConfirm } from '@/checkout/components/payments/PremiumDatePrompt';
import { SelectAuthModal } from '@/checkout/components/payments/SelectAuthModal';
import { useCreateQRPayment } from '@/checkout/components/payments/useCreateQRPayment';
import { PlacingOrder } from '@/checkout/components/placing/PlacingOrder';
import { currentOrder } from '@/checkout/components/placing/purchaseOrder';
import { useCreateNewOrder } from '@/checkout/components/placing/useCreateNewOrder';
import { LedraInstallment } from '@/checkout/credit/components/LedraInstallment';
import { useLedraInstallmentSummary } from '@/checkout/credit/components/useLedraInstallmentSummary';
import { paymentTexts } from '@/checkout/paymentTexts';
import { usePurchaseTerms } from '@/checkout/requests/purchaseTerms';
import { LedraInstallmentSummaryTexts } from '@/checkout/rules/payment/orderPaymentConstants';
import { loadingMessages, serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { serviceTotal } from '@/checkout/rules/serviceSummary';
import { changePurchase, removePaymentOption, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import type { Terms } from '@/services/payments/useTerms';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const screenName = screenNames.LedraInstallmentSummary;

/** Shows the plan for paying the current purchase in parts. The owner agrees to the plan here. */
const LedraInstallmentSummary = ({ navigation }: ScreenProps<'LedraInstallmentSummary'>) => {
  const { selectedMerchantData: current } = usePaymentDetailsSelector();
  // If the purchase is cleared while this screen is closing, continue to show its last details.
  const [purchase, hold] = useState(current);
  if (current !== purchase && current.selectedPayment?.mode) hold(current);
  const { serviceType = serviceTypes.MERCHANTS, amountInfo, selectedPayment, selectedCreditOption } = purchase;
  const isService = serviceType === serviceTypes.ESERV;
  // The total of a service includes other fees and a coupon. Its fee for the credit depends on the price alone.
  const amount = isService
    ? serviceTotal({ ...purchase, selectedCreditOption: undefined })
    : toNumber(amountInfo?.totalAmount);
  const due = sum([amount, -toNumber(selectedPayment?.totalDiscountFromPromo)]);
  const summary = useLedraInstallmentSummary({
    amount,
    feeBase: isService ? amountInfo?.principalAmount : undefined,
    selectedCreditOption,
    creditServiceKey: purchase.creditServiceKey,
    expectedConfirmationDate: formatDate(purchase.selectedDeliveryDate),
    totalDiscountFromPaymentPromo: selectedPayment?.totalDiscountFromPromo,
    totalRebateFromPaymentPromo: selectedPayment?.totalRebateFromPromo,
  });
  const { total, installmentSchedule, installmentAmount, summaryDetails, loader, hasFailed, fetchInstallmentSummary } =
    summary;

  const placing = useCreateNewOrder({ screenName });
  const supplier = useCreateQRPayment();
  const service = useEservPaymentHandler({ navigation });

  // If a reload has made the app forget the purchase, leave this screen, because nothing can be paid here.
  const isLost = selectedCreditOption === undefined;
  useEffect(() => {
    if (isLost) navigation.navigate('App');
  }, [isLost, navigation]);

  const isOrder = serviceType === serviceTypes.MERCHANTS;
  /** True if the next screen has to show a delivery fee or the cost of an early date before the order is sent. */
  const hasMoreToSee = isOrder && (toNumber(purchase.deliveryFeeData?.value) > 0 || isDateToConfirm(purchase));
  const asked = usePurchaseTerms(purchase);
  const payNow = isOrder ? paymentTexts.PLACE_ORDER : paymentTexts.PAY_SUM(getFormattedPesos(total));
  const use = (terms: Terms) => {
    if (!navigation.isFocused()) return;
    changePurchase({
      amountInfo: isOrder ? { totalAmount: amount, modeValue: amount } : amountInfo,
      installmentInfo: {
        installmentSchedule,
        installmentAmount,
        isFirstPaymentOnDelivery: Boolean(selectedCreditOption?.is_first_payment_on_delivery),
      },
    });
    // Place the order from this screen only if its sum is still the one shown here.
    const figures = currentOrder()?.figures;
    const isOrderShown = !hasMoreToSee && figures?.total === due;
    click_button({
      parameters: {
        'Button Name': ButtonNames.USE_INSTALLMENT,
        installment_option_id: selectedCreditOption?.credit_service_option_id ?? '',
        'Next Screen Name': isOrder && !isOrderShown ? 'OrderPayment' : 'OrderPaymentStatus',
        'Amount Due': amount,
        current_screen_name: screenName,
      },
    });
    if (isOrder && isOrderShown) placing.handleConfirmPaymentPressed(figures);
    else if (isOrder) navigation.navigate('OrderPayment');
    else if (isService) service.handleEservPayment(terms);
    else supplier.handleQRPayment({ amount, terms });
  };
  const onPressBack = () => {
    // The owner can't leave while a payment is in progress.
    if (supplier.isLoading) return;
    dispatch(removePaymentOption());
    navigation.goBack();
  };

  const isPaying = supplier.isLoading || service.loading;
  const message = isService ? loadingMessages.ESERV : loadingMessages.QR_PAYMENT;
  const choosing = [supplier, service].find(({ showSelectAuthModal }) => showSelectAuthModal);
  return (
    <SimpleTemplate
      headerTitle={LedraInstallmentSummaryTexts.header}
      screenName={screenName}
      testID={screenName}
      onPressBack={onPressBack}
      showCartButton={false}
    >
      <LedraInstallment
        summaryDetails={summaryDetails}
        installmentSchedule={installmentSchedule}
        hasFailed={hasFailed}
        loader={isPaying ? { message } : loader}
        loading={isPaying}
        onTryAgain={fetchInstallmentSummary}
        asked={asked}
        handleNavigation={use}
        buttonText={hasMoreToSee ? undefined : payNow}
      />
      <PlacingOrder placing={placing} />
      {choosing && <SelectAuthModal isVisible onPress={choosing.onPressSelectAuthModal} />}
    </SimpleTemplate>
  );
};

export default LedraInstallmentSummary;
