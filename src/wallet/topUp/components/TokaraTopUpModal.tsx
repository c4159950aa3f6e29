import { useEffect } from 'react';
import { callTTIEvent } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { appStrings } from '@/core/appStrings';
import type { StartTime } from '@/core/routes';
import { Dialog } from '@/ui/modals/Dialog';
import { depositTexts as texts } from '@/wallet/topUp/depositTexts';
import { topUpTexts } from '@/wallet/topUpTexts';
import { TokaraIcons } from './TokaraIcons';

interface TokaraTopUpModalProps {
  isSuccess?: boolean;
  goToPaymentInstructions?: () => void;
  /** Sends the request again. */
  onRequestTopUp?: () => void;
  goToTokaraHome?: () => void;
  screenName?: string;
  ttiTimeStart?: StartTime;
}

/** Tells the owner whether the request for a deposit was sent. The owner sends the receipt later. */
export const TokaraTopUpModal = ({
  isSuccess = false,
  goToPaymentInstructions = () => {},
  onRequestTopUp = () => {},
  goToTokaraHome = () => {},
  screenName = '',
  ttiTimeStart = 0,
}: TokaraTopUpModalProps) => {
  useEffect(() => {
    callTTIEvent({
      componentName: ttiComponentNames.MY_TOKARA.tokaraTopUpConfirmationModal,
      current_screen_name: screenName,
      previousScreenName: screenName,
      success: isSuccess,
      startTime: ttiTimeStart,
    });
  }, []);
  return isSuccess ? (
    <Dialog
      onCloseModal={null}
      onRequestClose={goToTokaraHome}
      picture={<TokaraIcons iconName="success" />}
      title={texts.REQUESTED}
      message={texts.WILL_SEND_PAYMENT_INSTRUCTIONS_AND_CODE}
      primary={{ label: texts.GO_TO_PAYMENT_INSTRUCTIONS, onPress: goToPaymentInstructions }}
    />
  ) : (
    <Dialog
      onCloseModal={null}
      onRequestClose={goToTokaraHome}
      picture={<TokaraIcons iconName="error" />}
      title={texts.OOPS}
      message={texts.ENCOUNTERED_AN_ERROR}
      primary={{ label: appStrings.TRY_AGAIN, onPress: onRequestTopUp }}
      secondary={{ label: topUpTexts.BACK_TO_TOKARA_WALLET, onPress: goToTokaraHome }}
    />
  );
};
