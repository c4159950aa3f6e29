import { useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { HelpSheet } from '@/auth/components/HelpSheet';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { paymentTexts } from '@/checkout/paymentTexts';
import { isPaymentTypeUsingLedra } from '@/checkout/rules/payment/paymentTests';
import { usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { getFormattedPesos } from '@/core/values/money';
import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { scanToPayTestIds } from '@/scanner/testIds';
import { paySupplierEvent } from '@/suppliers/components/paySupplierEvent';
import { supplierTexts as texts } from '@/suppliers/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = 'PaymentSuccess';
const { SCREEN, REFERENCE, DOWNLOAD, TRANSACTION, RECEIPT, HELP } = scanToPayTestIds.SUCCESS;

const leave = () => navigate('App');

/** Tells the owner that the supplier is paid. */
const PaymentSuccess = ({ route: { params } }: ScreenProps<'PaymentSuccess'>) => {
  const styles = useStyles();
  const { receiptUrl, reference, paymentReferenceId = '', receiptNumber, total, payment, isEarlier } = params;
  const { selectedMerchant, amountInfo } = usePaymentDetailsSelector().selectedMerchantData;
  const { id, merchant_name = '' } = selectedMerchant ?? {};
  const paidTo = isEarlier ? texts.PAID_BEFORE_TO : texts.PAID_TO;
  const isCredit = isPaymentTypeUsingLedra(payment?.type);
  const help = useRef<BottomSheet>(null);
  const { navigateToAddIssue } = useNavigateToReportTicketWebView();

  useEffect(() => {
    paySupplierEvent({
      merchant_id: id,
      merchant_name,
      amount: amountInfo?.totalAmount,
      payment_method: payment?.mode,
    });
  }, []);

  const report = () => {
    closeBottomSheetByRef(help);
    navigateToAddIssue({ tracking_id: '' }, { order_id: paymentReferenceId, current_screen_name: screenName });
  };
  const onViewTransaction = () => {
    const opened = { ttiTimeStart: getCurrentTime(), previousScreenName: screenName };
    leave();
    if (isCredit) navigate('MyLedraStack', { screen: 'MyLedraDashBoard', params: opened });
    else navigate('TokaraStack', { screen: 'TokaraHistory', params: opened });
  };

  return (
    <>
      <ResultFrame
        screenName={screenName}
        onPressBack={leave}
        backIcon={{ iconName: iconNames.XMARK }}
        image={illustrationNames.SUCCESS}
        title={isEarlier ? appStrings.NOTHING_NEW : texts.PAYMENT_SUCCESS}
        description={paidTo(merchant_name || paymentTexts.YOUR_SUPPLIER)}
        isEarlier={isEarlier}
        reference={reference}
        testID={SCREEN}
        foot={
          <>
            <LargeButton label={appStrings.BACK_TO_HOME} onPress={leave} />
            <LargeButton
              isPlain
              label={isCredit ? texts.VIEW_LEDRA_BILL : texts.SEE_TOKARA_HISTORY}
              onPress={onViewTransaction}
              buttonTestID={TRANSACTION}
            />
          </>
        }
      >
        <View style={styles.card} {...getID(RECEIPT)}>
          {total !== undefined && <KeyValueText keyText={texts.AMOUNT_PAID} valueText={getFormattedPesos(total)} />}
          {payment?.title && <KeyValueText keyText={texts.PAID_WITH} valueText={payment.title} />}
          <Text style={styles.reference} selectable {...getID(REFERENCE)}>
            {`${texts.PAYMENT_REFERENCE_ID} ${receiptNumber || paymentReferenceId}`}
          </Text>
        </View>
        {receiptUrl ? (
          <LargeButton
            isPlain
            label={texts.SEE_RECEIPT}
            onPress={() =>
              navigate('LoadStack', {
                screen: 'ReceiptViewScreen',
                params: { receiptUrl, screenName: params.screenName, navigateBack: true },
              })
            }
            buttonTestID={DOWNLOAD}
          />
        ) : null}
        <LargeButton isPlain label={texts.NEED_HELP} onPress={() => showBottomSheetByRef(help)} buttonTestID={HELP} />
      </ResultFrame>
      <HelpSheet sheetRef={help} screenName={screenName} title={texts.NEED_HELP}>
        <LargeButton isPlain label={appStrings.REPORT_AN_ISSUE} onPress={report} />
      </HelpSheet>
    </>
  );
};

export default PaymentSuccess;

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), gap: 8, padding: 12 },
  reference: { ...Typography.regularText, ...TextSize.note, color: theme.textMid },
}));
