/*
 * Shows the outcome of an online top-up. The status from the route params picks the card, and for
 * a success the loaded coins are compared with the earlier balance to decide whether the new one
 * can be shown. `TopUpStatus` receives the card, the balance, the summary rows and the buttons,
 * and one timing event is sent per mount.
 */
import { useEffect } from 'react';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { screenNames } from '@/contract/names/screenNames';
import { TOP_UP_STATUS } from '@/contract/topUps';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { goBack, navigate } from '@/core/navigation';
import { getFormattedPesos, tokaraRoundedDown } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { useLoadedCoins } from '@/profile/requests/useLoadedCoins';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { useTheme } from '@/ui/theme/themeContext';
import { getTopUpStatusData } from '@/wallet/rules/topUpStatus';
import { gettopupSummaryData } from '@/wallet/rules/topUpSummary';
import { walletTestIds } from '@/wallet/testIds';
import { openWalletOnTop } from '@/wallet/topUp/components/openWalletOnTop';
import { TopUpStatus } from '@/wallet/topUp/components/TopUpStatus';
import { isGcash } from '@/wallet/topUp/rules/isGcash';
import { topUpTexts as texts } from '@/wallet/topUpTexts';

const screenName = screenNames.TopUpTransactionSuccess;
const { BANK_TOPUP, BUTTONS } = walletTestIds;

/** Tells the owner that an online top-up was paid, or that it is still being processed. */
const TopUpTransactionSuccess = ({ route: { params }, navigation }: ScreenProps<'TopUpTransactionSuccess'>) => {
  const { response = {}, paymentMethod, requestedAmount = 0, serviceFee, extraPaymentSummaryData } = params;
  // A missing status counts as a success. With -1 as the earlier balance, a loaded balance of 0
  // already counts as new, so callers that don't pass `coinsBefore` skip the wait for a rise.
  const { status = TOP_UP_STATUS.SUCCESS, testIdPrefix = BANK_TOPUP.XENDIT_TOPUP_SUCCESS, coinsBefore = -1 } = params;
  const theme = useTheme();
  const points = useLoadedCoins();

  // The empty dependency list keeps this to one event per mount; the render that follows when the
  // coins load doesn't send another.
  useEffect(() => {
    callTTIEvent({
      current_screen_name: screenName,
      componentName: ttiComponentNames.TOP_UP_TOKARA.TOPUP_SUCCESS,
      startTime: params.ttiTimeStart ?? 0,
      previousScreenName: params.previousScreen ?? '',
      topup_option: paymentMethod,
    });
  }, []);

  // A status without a card of its own borrows the processing card, while `category` and the
  // summary still get the original status.
  const card = getTopUpStatusData(status, theme) ?? getTopUpStatusData(TOP_UP_STATUS.PROCESSING, theme);
  // This early return has to stay below the hooks, since React needs them to run in the same order
  // on every render.
  if (!card) return null;
  const openWallet = () => openWalletOnTop(navigation);
  // Leaves this screen first, then opens the history. In the reverse order, `goBack` would act on
  // the history just opened.
  const openHistory = () => {
    goBack();
    navigate('TokaraStack', {
      screen: 'TokaraHistory',
      params: { previousScreenName: screenName, ttiTimeStart: getCurrentTime() },
    });
  };
  // The bank may confirm the payment before the coins arrive. Until then, the balance is still the old one.
  const hasBalance = status === TOP_UP_STATUS.SUCCESS && toNumber(points) > coinsBefore;
  // With 500 coins before, a success at 500 blanks the description and passes no balance; at 650
  // both appear. Other statuses keep their description and never show a balance. The card is
  // copied, not changed in place. The reference falls through empty strings too, because it is
  // chosen with `||`.
  return (
    <TopUpStatus
      screenName={screenName}
      category={status}
      card={hasBalance || status !== TOP_UP_STATUS.SUCCESS ? card : { ...card, description: '' }}
      balance={hasBalance ? `${getFormattedPesos(tokaraRoundedDown(points))}.` : undefined}
      headerTitle={appStrings.PAYMENT_SUMMARY}
      summaryData={gettopupSummaryData({
        requestedAmount,
        status,
        paymentMethod,
        extraPaymentSummaryData,
        serviceFee,
        referenceId: response.reference_id || params.referenceNumber || response.reference_number,
        roundDown: isGcash(paymentMethod),
      })}
      onPressBack={openWallet}
      foot={
        <>
          <LargeButton
            label={texts.BACK_TO_TOKARA_WALLET}
            onPress={openWallet}
            buttonTestID={testIdPrefix + BUTTONS.BACK_TO_WALLET}
          />
          <LargeButton
            isPlain
            label={texts.VIEW_TRANSACTION_HISTORY}
            onPress={openHistory}
            buttonTestID={testIdPrefix + BUTTONS.VIEW_TRANSACTIONS}
          />
        </>
      }
      testIdPrefix={testIdPrefix}
    />
  );
};

export default TopUpTransactionSuccess;
