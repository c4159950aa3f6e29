import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { paymentTexts } from '@/checkout/paymentTexts';
import { removePaymentOption, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { useIsScreenFocused } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { scanToPayTestIds } from '@/scanner/testIds';
import { useShownTiming } from '@/suppliers/components/useShownTiming';
import { supplierTexts as texts } from '@/suppliers/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { useCountdown } from '@/ui/hooks/useCountdown';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { LoadingDots } from '@/ui/loaders/LoadingDots';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = 'PaymentProcessing';
const { SCREEN, REFERENCE, HOME } = scanToPayTestIds.PROCESSING;
/** In milliseconds. After this time, the screen closes by itself. */
const stay = 15_000;

/** Shown if the result of a payment isn't known yet. The app goes on asking, and then shows the result. */
const PaymentProcessing = ({ route: { params } }: ScreenProps<'PaymentProcessing'>) => {
  const styles = useStyles();
  const { reference, paymentReferenceId = '', isEarlier, doubt } = params;
  const { selectedMerchant } = usePaymentDetailsSelector().selectedMerchantData;
  const [end] = useState(() => Date.now() + stay);
  const isFocused = useIsScreenFocused();

  useShownTiming(screenName, {
    startTime: params.startTime ?? getCurrentTime(),
    componentName: ttiComponentNames.SCAN_TO_PAY.PaymentProcessingScreen,
  });

  const leave = () => {
    dispatch(removePaymentOption());
    navigate('App');
  };
  const left = useCountdown(end);
  // Wait while another screen is open above this one, because `leave` would close that screen, too.
  const isOver = left === 0 && isFocused;
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  return (
    <ResultFrame
      screenName={screenName}
      onPressBack={leave}
      backIcon={{ iconName: iconNames.XMARK }}
      image={illustrationNames.PENDING}
      title={isEarlier ? appStrings.NOTHING_NEW : doubt ? appStrings.NOT_SURE_YET : texts.PAYMENT_PROCESSING}
      description={
        doubt ??
        [
          texts.YOUR_PAYMENT_ATTEMPT_TO,
          selectedMerchant?.merchant_name || paymentTexts.YOUR_SUPPLIER,
          isEarlier ? texts.IS_STILL_PROCESSED : texts.IS_BEING_PROCESSED,
        ].join(' ')
      }
      isEarlier={isEarlier}
      reference={reference}
      testID={SCREEN}
      foot={
        <>
          <View style={styles.countdown}>
            <LoadingDots />
            <Text style={styles.text}>{`${texts.REDIRECTING_TO_HOME} ${texts.SECONDS(left)}`}</Text>
          </View>
          <LargeButton label={appStrings.BACK_TO_HOME} onPress={leave} buttonTestID={HOME} />
        </>
      }
    >
      <Text style={[styles.text, styles.reference]} selectable {...getID(REFERENCE)}>
        {`${texts.PAYMENT_REFERENCE_ID} ${paymentReferenceId}`}
      </Text>
    </ResultFrame>
  );
};

export default PaymentProcessing;

const useStyles = createStyles((theme) => ({
  countdown: { ...Containers.rowCenterCenter, gap: 8 },
  text: { ...Typography.regularText, ...TextSize.text, color: theme.textMid },
  reference: { textAlign: 'center' },
}));
