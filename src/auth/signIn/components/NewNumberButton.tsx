import { useRef, useState } from 'react';
import { accountSecurityTexts } from '@/auth/accountSecurityTexts';
import { MobileNumberField } from '@/auth/components/MobileNumberField';
import { lastTenDigits, toSentNumber } from '@/auth/rules/sentNumber';
import { useVerifyMobileNumber } from '@/auth/signIn/requests/useVerifyMobileNumber';
import { signInTexts as texts } from '@/auth/signInTexts';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { FittingSheet } from '@/ui/components/FittingSheet';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

const { MAGPALIT_NG_NUMER, NEW_MOBILE_NUMBER } = accountSecurityTexts;

/**
 * For an owner whose sign-in has ended. If the number of the account was changed on another phone, this phone knows only
 * the old one. `onEnter` gets the ten digits of the new one, once the service has found an account with it.
 */
export const NewNumberButton = ({ onEnter }: { onEnter: (mobile: string) => void }) => {
  const sheet = useRef<BottomSheet>(null);
  const [text, setText] = useState('');
  const [error, setError] = useState('');
  const mobile = lastTenDigits(text);
  const { verifyMobileNumber } = useVerifyMobileNumber();
  const { pending, waitFor, leave } = usePending();
  const submit = () => {
    if (mobile.length < 10) return setError(texts.TEN_DIGITS_PLEASE);
    return waitFor(mobile, async (isAwaited) => {
      setError('');
      const { error: refusal } = await verifyMobileNumber({ mobile: toSentNumber(mobile) ?? '' });
      // If the owner has closed the sheet, the old number stays.
      if (!isAwaited()) return;
      if (refusal) return setError(refusal.message || envConfig.DEFAULT_ERROR_MESSAGE);
      closeBottomSheetByRef(sheet);
      onEnter(mobile);
    });
  };
  return (
    <>
      <ZTTextActionButton
        textButtonHeader={texts.DID_YOU_CHANGE_YOUR_NUMBER}
        textButton={MAGPALIT_NG_NUMER}
        onPress={() => showBottomSheetByRef(sheet)}
        testID="login-new-number-btn"
      />
      <FittingSheet
        sheetRef={sheet}
        title={MAGPALIT_NG_NUMER}
        text={texts.YOU_KEEP_YOUR_CART}
        onClose={() => {
          leave();
          closeBottomSheetByRef(sheet);
        }}
        testID="login-new-number"
      >
        <MobileNumberField
          label={NEW_MOBILE_NUMBER}
          value={text}
          onInputChange={(typed) => {
            if (pending) return;
            setText(typed);
            setError('');
          }}
          onSubmit={submit}
          error={error}
          textInputID="login-new-number-input"
        />
        <LargeButton
          label={appStrings.CONTINUE}
          onPress={submit}
          isLoading={pending !== ''}
          buttonTestID="login-new-number-continue-btn"
        />
      </FittingSheet>
    </>
  );
};
