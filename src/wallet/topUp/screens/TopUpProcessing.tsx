import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { TOP_UP_REQUEST_STATUS, TOP_UP_STATUS } from '@/contract/topUps';
import type { ScreenProps } from '@/core/feature';
import { useSingleEnd } from '@/core/screenFocus';
import { coinsChanged } from '@/profile/requests/userData';
import { notePayment } from '@/services/payments/paymentsOut';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';
import { getRequestStatus, settleTopUp, type TopUpEnd } from '@/wallet/requests/settleTopUp';
import { BANK_STATES } from '@/wallet/rules/bankStates';
import { getPathParamsFromStringURL } from '@/wallet/rules/redirectAddress';
import { statusOfEnd } from '@/wallet/rules/topUpStatus';
import { nextCheckTime, waitingLimit } from '@/wallet/topUp/rules/statusChecks';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const { SUCCESS } = TOP_UP_STATUS;

/** Waits until the service knows whether a GCash top-up was paid. */
const TopUpProcessing = ({ route: { params }, navigation }: ScreenProps<'TopUpProcessing'>) => {
  const { status = SUCCESS, requestUrl = '', successUrl, pressedBack = false, fromMainScreen } = params;
  const styles = useStyles();
  const [progress, setProgress] = useState(0);
  const endOnce = useSingleEnd();

  const openResult = (end: TopUpEnd) =>
    endOnce(async () => {
      const ttiTimeStart = getCurrentTime();
      if (end === 'failure') {
        return navigation.replace('BankStates', { type: BANK_STATES.TOPUP_FALIURE, fromMainScreen, ttiTimeStart });
      }
      if (end === 'success') await coinsChanged();
      const { response, paymentMethod, requestedAmount, serviceFee, extraPaymentSummaryData } = params;
      navigation.replace('TopUpTransactionSuccess', {
        response,
        paymentMethod,
        requestedAmount,
        serviceFee,
        extraPaymentSummaryData,
        fromMainScreen,
        mobileNumber: params.mobileNumber,
        referenceNumber: params.referenceNumber,
        coinsBefore: params.coinsBefore,
        ttiTimeStart,
        status: statusOfEnd[end],
      });
    });

  useEffect(notePayment, []);
  useEffect(() => {
    if (status === SUCCESS) return;
    const startedAt = Date.now();
    const limit = waitingLimit(pressedBack);
    const { pm_req_id } = getPathParamsFromStringURL(requestUrl).requiredParams;
    let timer: ReturnType<typeof setTimeout>;
    const check = async () => {
      const found = await getRequestStatus(pm_req_id);
      if (found !== TOP_UP_REQUEST_STATUS.COMPLETED_SUCCESS) return;
      clearTimeout(timer);
      openResult('success');
    };
    const settle = async () => {
      const { mobileNumber, referenceNumber } = params;
      openResult(await settleTopUp({ requestUrl, successUrl, mobileNumber, referenceNumber }));
    };
    const wait = (elapsed: number) => {
      const { at, isFinal } = nextCheckTime(elapsed, limit);
      timer = setTimeout(
        () => {
          if (isFinal) return void settle();
          check();
          setProgress(at / limit);
          wait(Math.max(at, (Date.now() - startedAt) / 1000));
        },
        startedAt + at * 1000 - Date.now(),
      );
    };
    wait(0);
    return () => clearTimeout(timer);
  }, []);

  return (
    <SimpleTemplate
      screenName={screenNames.TopUpTransactionSuccess}
      currentScreenCategory={status}
      showBackButton={false}
      showCartButton={false}
    >
      <View style={styles.page}>
        <ZTIcons icon={illustrationNames.PENDING} />
        <Text style={styles.title} accessibilityRole="header">
          {texts.PROCESSING_TRANSACTION}
        </Text>
        <Text style={styles.text}>{texts.PLEASE_DO_NOT_LEAVE_OR_CLOSE_THIS_PAGE}</Text>
        <View style={styles.bar} accessibilityRole="progressbar" aria-valuenow={Math.round(progress * 100)}>
          <View style={[styles.done, { width: `${Math.round(progress * 100)}%` }]} />
        </View>
      </View>
    </SimpleTemplate>
  );
};

export default TopUpProcessing;

const useStyles = createStyles((theme) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 28 },
  title: { ...Typography.boldText, ...TextSize.lead, textAlign: 'center', color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, textAlign: 'center', color: theme.textMid },
  bar: {
    alignSelf: 'stretch',
    height: 6,
    marginTop: 12,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: theme.highlight,
  },
  done: { height: 6, borderRadius: 3, backgroundColor: theme.primaryBase },
}));
