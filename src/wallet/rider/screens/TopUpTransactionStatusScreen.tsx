import { useEffect } from 'react';
import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import type { ScreenProps } from '@/core/feature';
import { navigate } from '@/core/navigation';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { useTheme } from '@/ui/theme/themeContext';
import { getUnplannedTopUpStatusData } from '@/wallet/rules/topUpStatus';
import { getsummaryData } from '@/wallet/rules/topUpSummary';
import { walletTestIds } from '@/wallet/testIds';
import { TopUpStatus } from '@/wallet/topUp/components/TopUpStatus';

const screenName = screenNames.UnplannedTopUp.TopUpTransactionStatusScreen;
const { FAILED, REQUESTED } = UNPLANNED_TOPUP.UNPLANNED_TOPUP_STATUS;
const { STATUS_SCREEN } = walletTestIds;

/** Shows whether the service has accepted a new or changed request for a rider. */
const TopUpTransactionStatusScreen = ({
  route: { params },
  navigation,
}: ScreenProps<'TopUpTransactionStatusScreen'>) => {
  const { data = {}, response = {}, processing_fee = 0, fromHome, fromInbox, isUpdate, isNewFlow = true } = params;
  const { primaryButtonText = appStrings.OK, secondaryButtonText = '', testIdPrefix = '' } = params;
  const theme = useTheme();
  const amount = response.amount ?? data.amount ?? 0;
  const status = response.status ?? params.transactionStatus ?? '';
  const testID = testIdPrefix + (status === FAILED ? STATUS_SCREEN.FAILED : STATUS_SCREEN.SUCCESS);

  useEffect(() => {
    callTTIEvent({
      startTime: params.startTime ?? getCurrentTime(),
      current_screen_name: screenName,
      previousScreenName: screenHistory().previousScreen,
      componentName: ttiComponentNames.MY_TOKARA.tokaraTopUpStatusScreen,
    });
  }, []);

  const openHome = () => navigate('Products', { screen: 'ProductHome' });
  /** Shows the ways to top up. If their screen is still open below this one, the app goes back to it. */
  const openMethods = () =>
    navigate('TokaraStack', { screen: 'BrivoWalletTopupMethods', params: { ttiTimeStart: getCurrentTime() } });
  const onPressClose = () => {
    if (fromInbox || fromHome) openHome();
    else openMethods();
  };
  const report = (name: string) =>
    click_button({ parameters: { 'Button Name': name, current_screen_name: screenName } });
  const onPressPrimary = () => {
    const isTriedAgain = !fromInbox && status === FAILED;
    report(isTriedAgain ? ButtonNames.TRY_AGAIN : ButtonNames.OK);
    if (isTriedAgain) navigation.goBack();
    else onPressClose();
  };
  const onPressSecondary = () => {
    report(ButtonNames.Cancel);
    openMethods();
  };

  const date = data.requested_delivery_date || response.requested_delivery_date;
  return (
    <TopUpStatus
      screenName={screenName}
      card={getUnplannedTopUpStatusData({ status, isUpdate, amount, date, appTheme: theme, isNewFlow })}
      summaryData={
        status === REQUESTED
          ? getsummaryData({
              requestedAmount: amount,
              collectionDate: response.requested_delivery_date,
              collectionFee: processing_fee,
              referenceNumber: response.c_order_id || data.c_order_id,
              status,
              isNewFlow,
            })
          : []
      }
      onPressBack={onPressClose}
      hasCloseIcon
      foot={
        <>
          <LargeButton
            label={primaryButtonText}
            onPress={onPressPrimary}
            buttonTestID={`${testID}-${primaryButtonText}button`}
          />
          {secondaryButtonText ? (
            <LargeButton
              isPlain
              label={secondaryButtonText}
              onPress={onPressSecondary}
              buttonTestID={`${testID}-${secondaryButtonText}button`}
            />
          ) : null}
        </>
      }
      testIdPrefix={testID}
    />
  );
};

export default TopUpTransactionStatusScreen;
