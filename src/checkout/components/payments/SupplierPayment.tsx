import { ScrollView, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { PaymentSummary } from '@/checkout/components/options/PaymentSummary';
import { PayButton } from '@/checkout/components/PayButton';
import { useHandleBackButtonClick } from '@/checkout/components/placing/useHandleBackButtonClick';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { useLeaveWithoutPayee } from '@/checkout/components/useLeaveWithoutPayee';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { usePurchaseTerms } from '@/checkout/requests/purchaseTerms';
import { renderProcessingFeeLabel } from '@/checkout/rules/payment/paymentSummary';
import { isCashLoanPayment } from '@/checkout/rules/payment/paymentTests';
import { supplierFigures } from '@/checkout/rules/supplierFigures';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { testIds } from '@/checkout/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { Navigation } from '@/core/navigation';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { MerchantHeader } from '@/scanner/components/suppliers/MerchantHeader';
import type { Terms } from '@/services/payments/useTerms';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { cardEdge } from '@/ui/styles/cardEdge';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { SelectAuthModal } from './SelectAuthModal';
import { useCreateQRPayment } from './useCreateQRPayment';

const screenName = screenNames.ConfirmPaymentActivity;

/** The final check before the owner pays a supplier or sends a cash loan. */
export const SupplierPayment = ({ navigation }: { navigation: Navigation }) => {
  const styles = useStyles();
  const { selectedMerchantData: purchase } = usePaymentDetailsSelector();
  const { serviceType, selectedMerchant = {}, selectedPayment = {}, selectedCreditOption } = purchase;
  const { isLoading, handleQRPayment, showSelectAuthModal, onPressSelectAuthModal } = useCreateQRPayment();
  const isLoan = isCashLoanPayment(serviceType);
  const { transferToProvider: provider = {} } = purchase;
  const { customSummaryTexts = [], comment } = provider.otherPaymentInfo ?? {};
  const { amount, discount, creditFee, total } = supplierFigures(purchase);
  const billingDate = selectedCreditOption?.expected_billing_date;

  const asked = usePurchaseTerms(purchase);
  useLeaveWithoutPayee(navigation);
  useHandleBackButtonClick({ loading: isLoading });

  const onPressConfirmPayment = (terms: Terms) => {
    // Ignore a press while this screen is closing, because the payment may have ended already.
    if (!navigation.isFocused()) return;
    click_button({ parameters: { button_name: ButtonNames.CONFIRM_PAYMENT, current_screen_name: screenName } });
    handleQRPayment({ amount, terms });
  };

  return (
    <OrderTemplate headerTitle={texts.CHECK_PAYMENT} screenName={screenName}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <MerchantHeader
          merchant={{ ...selectedMerchant, merchant_name: selectedMerchant.merchant_name ?? selectedMerchant.name }}
          qrType={selectedMerchant.qrType}
          containerStyle={styles.payee}
          testID="order-payment-"
        />
        {isLoan && (
          <PaymentSummary
            customSummaryTexts={[{ label: texts.TRANSFER_TO, value: provider.title }, ...customSummaryTexts]}
            comment={comment}
          />
        )}
        <View style={styles.card}>
          <KeyValueText keyText={appStrings.AMOUNT_DUE} valueText={getFormattedPesos(amount)} />
          {discount > 0 && <KeyValueText keyText={texts.PAYMENT_PROMO} valueText={getFormattedPesos(-discount)} />}
          {creditFee > 0 && (
            <KeyValueText
              keyText={renderProcessingFeeLabel(
                selectedCreditOption?.credit_interest,
                selectedCreditOption?.interest_type,
              )}
              valueText={getFormattedPesos(creditFee)}
            />
          )}
          <KeyValueText keyText={selectedPayment.title} valueText={getFormattedPesos(total)} />
          {billingDate && <KeyValueText keyText={appStrings.DUE_ON} valueText={toShortDate(billingDate)} />}
        </View>
      </ScrollView>
      <ScreenFoot>
        <PayButton
          asked={asked}
          label={texts.PAY_SUM(getFormattedPesos(total))}
          onPay={onPressConfirmPayment}
          isDisabled={amount <= 0}
          buttonTestID={testIds.ORDER_PAYMENT_SCREEN.CONFIRM}
        />
      </ScreenFoot>
      {showSelectAuthModal && <SelectAuthModal isVisible onPress={onPressSelectAuthModal} />}
      <LoadingModal show={isLoading} message={texts.PAYING_SUPPLIER} />
    </OrderTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  payee: { marginBottom: 24 },
  card: { ...cardEdge(theme), gap: 8, padding: 12 },
}));
