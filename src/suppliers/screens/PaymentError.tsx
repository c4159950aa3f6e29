import { useState } from 'react';
import { Text } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { paymentTexts } from '@/checkout/paymentTexts';
import { isCashLoanPayment } from '@/checkout/rules/payment/paymentTests';
import { clearPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { iconNames } from '@/contract/names/iconNames';
import type { ScreenProps } from '@/core/feature';
import { goBack, navigate } from '@/core/navigation';
import { getPaymentErrorTexts } from '@/scanner/rules/scanToPayConstants';
import { scanToPayTestIds } from '@/scanner/testIds';
import { useShownTiming } from '@/suppliers/components/useShownTiming';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** Tells the owner that a payment to a supplier, or a cash loan, has failed. */
const PaymentError = ({ route: { params }, navigation }: ScreenProps<'PaymentError'>) => {
  const styles = useStyles();
  const { errorMessage = '', reference } = params;
  const { selectedMerchantData } = usePaymentDetailsSelector();
  // Keep a copy of the purchase, because the app clears the purchase while this screen is still closing.
  const [{ serviceType, selectedMerchant, transferToProvider }] = useState(selectedMerchantData);
  const name = selectedMerchant?.merchant_name || transferToProvider?.title || paymentTexts.YOUR_SUPPLIER;
  const texts = getPaymentErrorTexts({ serviceType, name, errorMessage });
  const isLoan = isCashLoanPayment(serviceType);

  useShownTiming(texts.screenName, {
    startTime: params.startTime ?? getCurrentTime(),
    componentName: ttiComponentNames.SCAN_TO_PAY.PaymentErrorScreen,
  });

  const onClose = () => {
    navigate('Products', { screen: 'ProductHome' });
    clearPurchase();
  };
  /**
   * Leaves the payment screens, because they can't be used after `clearPurchase`. For a cash loan, this opens the list
   * of suppliers, which also offers cash loans.
   */
  const startAnew = () => {
    if (isLoan) navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });
    else {
      navigation.popToTop();
      goBack();
    }
    clearPurchase();
  };

  return (
    <ResultFrame
      screenName={texts.screenName}
      onPressBack={onClose}
      backIcon={{ iconName: iconNames.XMARK }}
      image={illustrationNames.FAILED}
      title={texts.title}
      description={texts.subTitle}
      reference={reference}
      testID={scanToPayTestIds.ERROR.SCREEN}
      foot={
        <LargeButton
          label={texts.btnText}
          onPress={startAnew}
          rightIconComponent={
            texts.hasBtnIcon ? (
              <FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={styles.onButton.color} />
            ) : undefined
          }
          buttonTestID={scanToPayTestIds.ERROR.TRY_AGAIN}
        />
      }
    >
      {!isLoan && errorMessage ? <Text style={styles.reason}>{errorMessage}</Text> : null}
    </ResultFrame>
  );
};

export default PaymentError;

const useStyles = createStyles((theme) => ({
  reason: {
    ...cardEdge(theme),
    ...Typography.regularText,
    ...TextSize.text,
    padding: 12,
    textAlign: 'center',
    color: theme.textMid,
  },
  onButton: { color: theme.colorBGTextHigh },
}));
