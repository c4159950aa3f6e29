import { useRef, useState } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { screenNames } from '@/contract/names/screenNames';
import { TOP_UP_STATUS } from '@/contract/topUps';
import type { ScreenProps } from '@/core/feature';
import { generateOrderId } from '@/core/generateOrderId';
import type { useSingleEnd } from '@/core/screenFocus';
import { dispatch } from '@/core/state/store';
import { prefixMobileNumberWith0 } from '@/core/values/mobileNumbers';
import { toNumber } from '@/core/values/numbers';
import { setReloadActivities } from '@/orders/state/activitiesDashboardSlice';
import { coinsChanged } from '@/profile/requests/userData';
import { UserContext } from '@/profile/state/userContext';
import { endAfterPage, followTopUp, settleTopUp, type TopUpEnd } from '@/wallet/requests/settleTopUp';
import { BANK_STATES } from '@/wallet/rules/bankStates';
import { statusOfEnd } from '@/wallet/rules/topUpStatus';
import { addPageMessage, type Known } from '@/wallet/topUp/rules/pageMessages';

interface TopUpPage extends Pick<ScreenProps<'BankOTPPage'>, 'navigation'> {
  params: ScreenProps<'BankOTPPage'>['route']['params'];
  /** The name of the payment method, for events and for the failure screen. */
  topUpOption: string;
  endOnce: ReturnType<typeof useSingleEnd>;
}

/**
 * Functions for the end of a top-up on a payment page. They open the next screen. The result of the payment decides
 * which screen this is.
 */
export const useTopUpEnds = ({ params, navigation, topUpOption, endOnce }: TopUpPage) => {
  const { response = {}, paymentMethod = '', fromMainScreen = false, isOneTimeOption = false } = params;
  const { success_redirect_url = '', failure_redirect_url = '' } = response;
  const [isSettling, setSettling] = useState(false);
  const [firstReference] = useState(generateOrderId);
  const [coinsBefore] = useState(() => toNumber(UserContext.get().profileDetails.points));
  const known = useRef<Known>({ mobileNumber: '', referenceNumber: firstReference });

  const openNext = (
    screen: 'TopUpTransactionSuccess' | 'TopUpProcessing',
    status: string,
    more: { requestUrl?: string; pressedBack?: boolean } = {},
  ) => {
    const { mobileNumber, referenceNumber } = known.current;
    dispatch(setReloadActivities());
    navigation.replace(screen, {
      response,
      requestedAmount: params.requestedAmount,
      serviceFee: params.serviceFee,
      extraPaymentSummaryData: params.extraPaymentSummaryData,
      fromMainScreen,
      paymentMethod: mobileNumber ? `${paymentMethod}\n${prefixMobileNumberWith0(mobileNumber)}` : paymentMethod,
      mobileNumber,
      referenceNumber,
      status,
      requestUrl: '',
      successUrl: success_redirect_url,
      failureUrl: failure_redirect_url,
      coinsBefore,
      pressedBack: false,
      isCustomPaymentSummary: isOneTimeOption,
      ttiTimeStart: getCurrentTime(),
      previousScreen: screenNames.BankOTPPage,
      ...more,
    });
  };

  /** Opens the screen that tells how the top-up has ended. */
  const end = (how: TopUpEnd) =>
    endOnce(async () => {
      if (how === 'failure') {
        return navigation.replace('BankStates', {
          type: isOneTimeOption ? BANK_STATES.CANCELLED : BANK_STATES.TOPUP_FALIURE,
          fromMainScreen,
          isOneTimeOption,
          ttiTimeStart: getCurrentTime(),
          topUpOption,
        });
      }
      if (how === 'success') {
        setSettling(true);
        await coinsChanged();
      }
      openNext('TopUpTransactionSuccess', statusOfEnd[how]);
    });

  const endBy = async (ask: () => Promise<TopUpEnd>) => {
    if (isSettling) return;
    setSettling(true);
    end(await ask());
  };

  /** The service needs the mobile number and the reference, so add them to the URL. */
  const withNumbers = (address: string, referenceNumber = known.current.referenceNumber) =>
    `${address}&mobile_no=${known.current.mobileNumber || 0}&reference_no=${referenceNumber}`;

  return {
    end,
    /** Asks the service for the end of the top-up while the page is open. The returned function stops this. */
    follow: () => followTopUp(failure_redirect_url, end),
    isSettling,
    /** Asks the service whether the top-up was paid. Call it when the owner has left the page, or when it has failed. */
    settle: () =>
      endBy(() =>
        settleTopUp({
          requestUrl: withNumbers(failure_redirect_url),
          successUrl: success_redirect_url,
          ...known.current,
        }),
      ),
    /** Ends the top-up after the bank's last page, which has `told` how it ended. */
    endPage: (told: TopUpEnd) => endBy(() => endAfterPage(failure_redirect_url, told)),
    /** Opens the screen that waits for the result. That screen sends its request for the result to `address`. */
    openProcessing: (address: string, referenceNumber?: number, pressedBack = false) => {
      const requestUrl = withNumbers(address, referenceNumber);
      endOnce(() => openNext('TopUpProcessing', TOP_UP_STATUS.PROCESSING, { requestUrl, pressedBack }));
    },
    hear: (text: string) => {
      known.current = addPageMessage(known.current, text);
    },
  };
};
