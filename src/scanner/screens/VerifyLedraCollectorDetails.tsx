import { useEffect } from 'react';
import { View } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { getCurrentTime } from '@/analytics/timing';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { useIsScreenFocused } from '@/core/screenFocus';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { verifyLedraCollector } from '@/scanner/requests/verification';
import { verifyAgentTexts as texts } from '@/scanner/verificationTexts';
import { useLoad } from '@/services/requests/useLoad';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { cardEdge } from '@/ui/styles/cardEdge';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = 'VerifyLedraCollectorDetails';

/** Tells the owner whether a collector's bill is genuine. */
const VerifyLedraCollectorDetails = ({ route: { params }, navigation }: ScreenProps<'VerifyLedraCollectorDetails'>) => {
  const styles = useStyles();
  const { token = '', fromHome = false } = params;
  const isFocused = useIsScreenFocused();
  const { status, data: bill, reload } = useLoad(async () => (token ? verifyLedraCollector(token) : undefined), token);

  const isFalse = status === 'loaded' && !bill;
  const tellFalse = useEffectEvent(() =>
    navigation.navigate('VerifyAgentErrorModal', { qrType: 'ledra', fromHome, startTime: getCurrentTime() }),
  );
  useEffect(() => {
    if (isFalse && isFocused) tellFalse();
  }, [isFalse, isFocused]);

  if (!bill) {
    return (
      <OrderTemplate screenName={screenName}>
        {status === 'failed' ? (
          <View style={styles.notice}>
            <LoadFailed text={texts.BILL_NOT_CHECKED} onTryAgain={reload} />
          </View>
        ) : (
          <ZTLoader loadingText={texts.CHECKING_BILL} />
        )}
      </OrderTemplate>
    );
  }
  const details = [
    [texts.COLLECTOR, bill.collector_name],
    [texts.BILL_NUMBER, bill.bill_number],
    [appStrings.AMOUNT_DUE, bill.amount && getFormattedPesos(bill.amount)],
    [texts.DUE_DATE, bill.due_date && toShortDate(bill.due_date)],
  ] as const;
  return (
    <ResultFrame
      screenName={screenName}
      onPressBack={navigation.goBack}
      image={illustrationNames.SUCCESS}
      title={texts.VERIFIED_BILL}
      testID="verify-ledra-bill"
      foot={<LargeButton label={appStrings.DONE} onPress={navigation.goBack} />}
    >
      <View style={styles.card}>
        {details.map(([keyText, valueText]) =>
          valueText ? <KeyValueText key={keyText} keyText={keyText} valueText={valueText} /> : null,
        )}
      </View>
    </ResultFrame>
  );
};

export default VerifyLedraCollectorDetails;

const useStyles = createStyles((theme) => ({
  notice: { paddingHorizontal: 14 },
  card: { ...cardEdge(theme), gap: 8, padding: 12 },
}));
