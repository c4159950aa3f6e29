import { useRef, useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { confirm_mpin } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { DigitScreen } from '@/auth/components/DigitScreen';
import { useDigitEntry } from '@/auth/components/useDigitEntry';
import { leaveMpinScreens } from '@/auth/mpin/components/leaveMpinScreens';
import { ResetFailureModal } from '@/auth/mpin/components/ResetFailureModal';
import { useAskForCall } from '@/auth/mpin/components/useAskForCall';
import { useReSetMPIN } from '@/auth/mpin/requests/mpinSaving';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { useGetAuthorizationFlow } from '@/auth/requests/useGetAuthorizationFlow';
import { isMPINLogin, isRiskAuth } from '@/auth/rules/mpinFlowHelpers';
import { PASSWORD_RESET_MODAL_DATA, PIN_CONFIRMATION_DATA } from '@/auth/rules/mpinScreenTexts';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { dropMpinResetTokens } from '@/auth/state/mpinResetTokens';
import { keepMpinProof, resetIsNewDeviceFlag } from '@/auth/state/phoneStanding';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { usePending } from '@/core/usePending';
import { type RequestFailure, refusalOf } from '@/services/requests/requestFailure';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { UserAuthErrorModal } from '@/ui/modals/UserAuthErrorModal';
import { Toast } from '@/ui/overlays/Toast';

const current_screen_name = screenNames.MPIN.PinConfirmation;
const mpinLength = 4;

/** Asks an owner who has forgotten the MPIN to enter the new one again, and saves it. */
const PinConfirmation = ({ route, navigation }: ScreenProps<'PinConfirmation'>) => {
  const { mPin, source } = route.params;
  const mobile = route.params.mobile || String(keyValueStore.get(storageKeys.CONTACT_NO));
  const isLogin = isMPINLogin(source);
  const startTime = useRef(0);
  const [isDifferent, setDifferent] = useState(false);
  const [refusal, setRefusal] = useState('');
  const { pending, waitFor } = usePending();
  const { askForCall, pending: isAskingForCall } = useAskForCall();
  const { flowEventParameter } = useGetAuthorizationFlow();
  const parameters = { ...flowEventParameter, current_screen_name };

  const logInAgain = (isPasswordNew = false) => {
    setRefusal('');
    navigation.navigate('LoginMethod', { mobile: lastTenDigits(mobile), isPasswordNew });
  };

  const goOn = () => {
    resetIsNewDeviceFlag();
    confirm_mpin(parameters);
    Toast({ message: PIN_CONFIRMATION_DATA.DEFAULT_SUCCESS, kind: 'good' });
    if (isLogin) {
      // The new MPIN is saved, so the tokens for the reset aren't needed any more. The owner now logs in with the new
      // MPIN.
      dropMpinResetTokens();
      return logInAgain(true);
    }
    keepMpinProof();
    if (isRiskAuth(source)) leaveMpinScreens(navigation);
  };

  const fail = (failure: RequestFailure) => {
    if (!isLogin) {
      Toast({ message: failure.message });
      return navigation.replace('TryAgain', { startTime: startTime.current, source, mobile });
    }
    const reason = refusalOf(failure);
    // Without a refusal, keep the tokens for the reset, so that the owner can send the new MPIN again.
    if (reason === undefined) return entry.fail(failure.message || PIN_CONFIRMATION_DATA.DEFAULT_ERROR);
    dropMpinResetTokens();
    setRefusal(reason || PASSWORD_RESET_MODAL_DATA.DEFAULT_ERROR);
  };
  const { resetMpin } = useReSetMPIN({ onCompleted: goOn, onFailed: fail });

  const confirm = (mpin: string) => {
    click_button({ parameters: { ...parameters, 'Button Name': 'Confirm' } });
    if (mpin !== mPin) return setDifferent(true);
    startTime.current = getCurrentTime();
    // A signed-in owner doesn't need tokens for the reset. If the phone still has some, delete them, because they may
    // belong to another owner.
    if (!isLogin) dropMpinResetTokens();
    waitFor(PIN_CONFIRMATION_DATA.DEFAULT_LOADING, () =>
      getShieldDeviceIntelligence({
        onShieldDataReceived: () => resetMpin({ mpin, mobileNumber: mobile }),
        onShieldDataFailed: () => entry.fail(PIN_CONFIRMATION_DATA.DEFAULT_ERROR),
      }),
    );
  };
  const entry = useDigitEntry(mpinLength, confirm);
  const tryAgain = () => {
    entry.clear();
    setDifferent(false);
  };

  return (
    <DigitScreen
      isMpin
      entry={entry}
      title={PIN_CONFIRMATION_DATA.PIN_CONFIRMATION_TITLE}
      subtitle={PIN_CONFIRMATION_DATA.DEFAULT_TOP_TEXT}
      noteText={PIN_CONFIRMATION_DATA.PIN_CONFIRMATION_NOTE}
      submitLabel={appStrings.CONFIRM}
      screenName={current_screen_name}
      metaDataParam={{ current_screen_category: screenNames.MPIN.CurrentScreenCategory }}
      testID="confirm-mpin"
    >
      {isDifferent && (
        <UserAuthErrorModal
          titleText={PIN_CONFIRMATION_DATA.PW_DID_NOT_MATCH}
          messageText={PIN_CONFIRMATION_DATA.DEFAULT_ERROR}
          showPrimaryBtn
          primaryBtnText={appStrings.TRY_AGAIN}
          onPressPrimary={tryAgain}
          onClose={tryAgain}
          primaryCTATestID="mpin-differs-try-again-btn"
          screenName={current_screen_name}
        />
      )}
      <ResetFailureModal
        isVisible={refusal !== ''}
        message={refusal}
        onPositivePress={() => logInAgain()}
        onNegativePress={() => {
          setRefusal('');
          askForCall(isLogin, mobile);
        }}
        onClose={() => setRefusal('')}
        screenName={current_screen_name}
      />
      <LoadingModal show={Boolean(pending || isAskingForCall)} message={pending || isAskingForCall} />
    </DigitScreen>
  );
};

export default PinConfirmation;
