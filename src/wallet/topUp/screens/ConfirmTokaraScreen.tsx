import { useState } from 'react';
import { View } from 'react-native';
import { confirm_tokara_topup, request_topup } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import { useRequestTopup } from '@/checkout/requests/useRequestTopup';
import { screenNames } from '@/contract/names/screenNames';
import { PLAIN_RECHARGE_TYPE } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { getFormattedPesos, roundNumberToTwoDecimals } from '@/core/values/money';
import { getProfile } from '@/profile/rules/profile';
import { typedSum } from '@/services/payments/useTerms';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { SummaryLine } from '@/ui/components/SummaryLine';
import { warnIfOffline } from '@/ui/overlays/Toast';
import { OrderTemplate } from '@/ui/templates/OrderTemplate';
import { getTokaraTopUpData } from '@/wallet/rules/getTopUpRequestData';
import { TokaraSubHeader } from '@/wallet/topUp/components/TokaraSubHeader';
import { TokaraTopUpModal } from '@/wallet/topUp/components/TokaraTopUpModal';
import { depositTexts as texts } from '@/wallet/topUp/depositTexts';
import { topUpTexts } from '@/wallet/topUpTexts';

const screenName = screenNames.TopUpTokara;

/** Asks the owner to confirm the amount of a deposit. The owner makes the deposit later. */
const ConfirmTokaraScreen = ({ route: { params }, navigation }: ScreenProps<'ConfirmTokaraScreen'>) => {
  const { selectedTopUpAmount = '' } = params.amount ?? {};
  const [result, setResult] = useState<'requested' | 'failed'>();
  const end = (isDone: boolean, message?: string) => {
    request_topup({ parameters: { success: isDone, message, current_screen_name: screenName } });
    setResult(isDone ? 'requested' : 'failed');
  };
  const { requestTopup, isRequesting } = useRequestTopup({
    onCompleted: () => end(true),
    onFailed: ({ text }) => end(false, text),
    onUnknown: () => end(false),
  });
  const onRequestTopUp = async () => {
    confirm_tokara_topup({ parameters: { current_screen_name: screenName } });
    setResult(undefined);
    if (await warnIfOffline(false)) return;
    const data = {
      ...(await getTokaraTopUpData()),
      amount: roundNumberToTwoDecimals(selectedTopUpAmount),
      recharge_type_id: PLAIN_RECHARGE_TYPE,
      processing_fee: 0,
    };
    requestTopup({ data, terms: typedSum });
  };
  const openCoins = (screen: 'BrivoWalletTopupMethods' | 'BrivoWalletDashboard') =>
    navigation.replace('TokaraStack', { screen, params: { ttiTimeStart: getCurrentTime() } });
  return (
    <OrderTemplate headerTitle={topUpTexts.CONFIRM_DETAILS} screenName={screenName}>
      <View style={styles.page}>
        <TokaraSubHeader topUpData={{ heading: texts.TOP_UP_TOKARA_SMALL }} subHeading={appStrings.DETAILS} />
        <SummaryLine title={topUpTexts.TOP_UP_AMOUNT} description={getFormattedPesos(selectedTopUpAmount)} />
        <SummaryLine
          noLine
          title={appStrings.MOBILE_NUMBER}
          description={getProfile().fmcg_profile?.account?.store?.contact_no}
        />
      </View>
      <ScreenFoot>
        <LargeButton
          label={topUpTexts.CONFIRM_TOP_UP}
          onPress={onRequestTopUp}
          isLoading={isRequesting}
          buttonTestID="confirm-tokara-btn"
        />
      </ScreenFoot>
      {result ? (
        <TokaraTopUpModal
          isSuccess={result === 'requested'}
          goToPaymentInstructions={() => openCoins('BrivoWalletTopupMethods')}
          onRequestTopUp={onRequestTopUp}
          goToTokaraHome={() => openCoins('BrivoWalletDashboard')}
          screenName={screenName}
        />
      ) : null}
    </OrderTemplate>
  );
};

export default ConfirmTokaraScreen;

const styles = { page: { flex: 1, paddingHorizontal: 14, paddingVertical: 12 } } as const;
