import { useEffect, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { callTTIEvent } from '@/analytics/timing';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { useGetNextActionNudge } from '@/checkout/requests/useGetNextActionNudge';
import { startPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import { iconNames } from '@/contract/names/iconNames';
import { isRewardDisocuntType } from '@/core/eServices/serviceTests';
import type { ScreenProps } from '@/core/feature';
import { dispatch } from '@/core/state/store';
import { reportRetry } from '@/eservices/payment/components/paymentReports';
import { AddSukiBottomSheet } from '@/eservices/result/components/AddSukiBottomSheet';
import { EserviceNudge } from '@/eservices/result/components/EserviceNudge';
import { ResultSummary } from '@/eservices/result/components/ResultSummary';
import { useSaveBill } from '@/eservices/result/components/useSaveBill';
import { useSaveSuki } from '@/eservices/result/components/useSaveSuki';
import { openServicesHistory, waysOn } from '@/eservices/result/components/waysOn';
import { resultWords } from '@/eservices/result/rules/resultWords';
import { summaryRows } from '@/eservices/result/rules/summaryRows';
import { isPaidOrOpen } from '@/eservices/rules/outcomes';
import { getTransactionStatusScreenName } from '@/eservices/rules/statusScreens';
import { nudgeTexts } from '@/rewards/nudgeTexts';
import { getEservNudgesHeader, getNextActionNudgeLocation } from '@/rewards/rules/nudges';
import { LargeButton } from '@/ui/buttons/LargeButton';

/** Shows how a payment ended, and what the owner can do next. */
const TransactionStatusScreen = ({ route: { params }, navigation }: ScreenProps<'TransactionStatusScreen'>) => {
  const { eServiceType = '', statusInfo = {}, ttiTimeStart: startTime } = params;
  const { selectedMerchantData } = usePaymentDetailsSelector();
  // Keep this purchase, because the owner may begin another one before this screen closes.
  const [purchase] = useState(selectedMerchantData);
  const { name: biller, category } = purchase.selectedMerchant ?? {};
  const { screen = '' } = getTransactionStatusScreenName({ eServiceType, statusInfo, biller });
  const { first, second, leave } = waysOn(params, navigation);
  useEffect(() => callTTIEvent({ current_screen_name: screen, startTime }), []);

  const { status = '', isFromRiskAuth, rebate, notASukiCustomer = false } = statusInfo;
  const isDone = isPaidOrOpen(status);
  const suki = useSaveSuki({ purchase, eServiceType, screen });
  const isOffered = isDone && notASukiCustomer;
  useSaveBill(params, purchase);

  const nextActionNudgeLocation = getNextActionNudgeLocation(eServiceType, status, isFromRiskAuth);
  const { nextActionNudge } = useGetNextActionNudge(nextActionNudgeLocation);
  const [hasNextAction, setHasNextAction] = useState(false);
  const { reward_type, discount } = purchase.promoInfo ?? {};
  const header = getEservNudgesHeader({
    rebate,
    status,
    isFromRiskAuth,
    discount: isRewardDisocuntType(reward_type) ? discount : 0,
  });

  const pressed = (button_name: string, go: () => void) => () => {
    click_button({ parameters: { button_name, current_screen_name: screen } });
    go();
  };
  const goOn = () => {
    if (!isDone && statusInfo.retry) reportRetry({ eServiceType, purchase }, statusInfo);
    // Make this the current purchase again, because the owner may have begun another one.
    if (!isDone) dispatch(startPurchase(purchase));
    first.go();
  };
  const buttons = !hasNextAction && (
    <>
      <LargeButton label={first.label} onPress={pressed(first.button, goOn)} buttonTestID="service-result-first-btn" />
      {second && (
        <LargeButton
          isPlain
          label={second.label}
          onPress={pressed(second.button, second.go)}
          buttonTestID="service-result-second-btn"
        />
      )}
    </>
  );
  return (
    <>
      <ResultFrame
        // Once the end of an open payment is known, it is a new result that the owner has to read.
        key={`${status} ${statusInfo.isMissing}`}
        {...resultWords({ eServiceType, statusInfo, biller, category })}
        screenName={screen}
        onPressBack={pressed('BACK', leave)}
        backIcon={{ iconName: iconNames.XMARK }}
        isEarlier={statusInfo.isEarlier}
        reference={statusInfo.client_id}
        testID="service-result"
        foot={buttons}
      >
        <ResultSummary rows={summaryRows(params, purchase)} />
        {isOffered && !suki.isSaved && (
          <LargeButton isPlain label={nudgeTexts.SAVE_SUKI} onPress={suki.open} buttonTestID="save-suki-open-btn" />
        )}
        <EserviceNudge
          header={header}
          status={status}
          isFromRiskAuth={isFromRiskAuth}
          useCase={eServiceType}
          onPress={openServicesHistory}
          onNextAction={setHasNextAction}
          nextActionNudgeDetails={{
            nextActionNudgeLocation,
            // The nudge may open another screen by itself, so it waits while the owner types a name.
            nextActionNudge: suki.isOpen ? {} : nextActionNudge,
            screen,
          }}
        />
      </ResultFrame>
      {isOffered && <AddSukiBottomSheet {...suki.sheet} />}
    </>
  );
};

export default TransactionStatusScreen;
