import { useEffect, useRef, useState } from 'react';
import { click_button, view_popup } from '@/analytics/events/popups';
import { confirm_mpin, setup_mpin } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { ConfirmationPassword } from '@/auth/mpin/components/ConfirmationPassword';
import { returnToAccountDetails } from '@/auth/mpin/components/leaveMpinScreens';
import { VerifyPassword } from '@/auth/mpin/components/VerifyPassword';
import { useReSetMPIN, useSetMPIN } from '@/auth/mpin/requests/mpinSaving';
import { mpinTexts } from '@/auth/mpinTexts';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import { checkIsValidMPIN, isMPINReset, isMPINSetup } from '@/auth/rules/mpinFlowHelpers';
import { PIN_CONFIRMATION_DATA } from '@/auth/rules/mpinScreenTexts';
import { dropMpinResetTokens } from '@/auth/state/mpinResetTokens';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { sessionOperations } from '@/core/session';
import { usePending } from '@/core/usePending';
import { type RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import {
  closeBottomSheetByRef,
  showBottomSheetByRef,
  triggerBottomSheetViewState,
} from '@/ui/overlays/bottomSheetHelpers';

const current_screen_name = screenNames.MPIN.NominationScreen;
const mpinLength = 4;

/** Asks for a new MPIN. An owner who has forgotten the old MPIN has to enter the new MPIN again on the next screen. */
const NominationScreen = ({ route, navigation }: ScreenProps<'NominationScreen'>) => {
  const { source, mobile, tryAgain, startTime } = route.params;
  const isSavedHere = isMPINSetup(source) || isMPINReset(source);
  const confirmSheet = useRef<BottomSheet>(null);
  const resultSheet = useRef<BottomSheet>(null);
  const [isConfirm, setConfirm] = useState(false);
  const { pending, waitFor } = usePending();
  const { flowEventParameter } = useGetAuthorizationFlow();
  const parameters = { ...flowEventParameter, current_screen_name };

  const choose = (mPin: string) => {
    if (checkIsValidMPIN(mPin)) {
      entry.clear();
      entry.fail(mpinTexts.MPIN_NOMINATION_NOTE_TEXT);
    } else if (isSavedHere) {
      click_button({ parameters: { ...parameters, 'Button Name': ButtonNames.SAVE_PASSWORD } });
      view_popup({
        parameters: { popup_name: popUpNames.MPIN.ConfirmPasswordPopup, screen_name: current_screen_name },
      });
      showBottomSheetByRef(confirmSheet);
    } else {
      setup_mpin(parameters);
      click_button({ parameters: { ...parameters, 'Button Name': 'Next' } });
      navigation.navigate('PinConfirmation', { mPin, mobile, startTime: getCurrentTime(), source });
    }
  };
  const entry = useDigitEntry(mpinLength, choose);

  // If the MPIN couldn't be saved, the owner comes back to this screen. Then clear the old digits.
  useEffect(() => {
    if (tryAgain) entry.clear();
  }, [tryAgain, startTime]);

  const showResult = (isSaved: boolean) =>
    triggerBottomSheetViewState(() => {
      setConfirm(isSaved);
      if (isSaved) sessionOperations.setMpinSetupStatus(true);
      showBottomSheetByRef(resultSheet);
    }, 200);
  const callbacks = {
    onCompleted: () => {
      confirm_mpin(parameters);
      showResult(true);
    },
    onFailed: (failure: RequestFailure) => {
      const reason = refusalOf(failure);
      if (reason !== undefined) entry.refuse(reason);
      showResult(false);
    },
  };
  const { setMpin } = useSetMPIN(callbacks);
  const { resetMpin } = useReSetMPIN(callbacks);

  const save = () => {
    if (isConfirm) return;
    // The phone may still have tokens from an earlier reset of the MPIN. Delete them, because a signed-in owner doesn't
    // need them.
    dropMpinResetTokens();
    const send = isMPINReset(source) ? resetMpin : setMpin;
    waitFor(PIN_CONFIRMATION_DATA.DEFAULT_LOADING, () => send({ mpin: entry.digits.join(''), mobileNumber: mobile }));
  };

  return (
    <DigitScreen
      isMpin
      entry={entry}
      title={mpinTexts.CREATE_4_DIGIT_PASSWORD}
      noteText={entry.errorText ? '' : mpinTexts.MPIN_NOMINATION_NOTE_TEXT}
      submitLabel={appStrings.NEXT}
      screenName={current_screen_name}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      testID="new-mpin"
    >
      <VerifyPassword
        sheetRef={confirmSheet}
        mPin={entry.digits}
        onClickEditButton={() => {
          closeBottomSheetByRef(confirmSheet);
          entry.clear();
        }}
        onPressConfirmMpin={() => {
          click_button({ parameters: { ...parameters, button_name: ButtonNames.ConfirmPassword } });
          closeBottomSheetByRef(confirmSheet);
          triggerBottomSheetViewState(save, 500);
        }}
      />
      <ConfirmationPassword
        sheetRef={resultSheet}
        isConfirm={isConfirm}
        refusal={entry.isRefused ? entry.errorText : undefined}
        onClickBack={() => returnToAccountDetails(navigation)}
        onPressTryAgain={() => {
          closeBottomSheetByRef(resultSheet);
          // The service would refuse the same digits again, so the owner has to choose others.
          if (!entry.isRefused) triggerBottomSheetViewState(save, 500);
        }}
      />
      <LoadingModal show={pending !== ''} message={pending} />
    </DigitScreen>
  );
};

export default NominationScreen;
