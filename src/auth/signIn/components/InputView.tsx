import { View } from 'react-native';
import { MobileNumberField } from '@/auth/components/MobileNumberField';
import { signInTexts as texts } from '@/auth/signInTexts';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { useGoBack } from '@/core/useGoBack';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { DontRememberButton } from './DontRememberButton';
import { SigninOption } from './SigninOption';

interface InputViewProps {
  /** Despite its name, true while the app sends the login code. */
  loadingMigration?: boolean;
  mobileInput?: string;
  onInputChange: (text: string) => void;
  error?: string;
  textInputID?: string;
  dontRememberButtonTestID?: string;
  isEditable?: boolean;
  handleIsTermsPrivacyChecked: (action: () => void) => void;
  onSubmit?: () => void;
  onPressLoginViaUserName?: () => void;
}

/** Asks for the mobile number of the account. */
export const InputView = ({
  loadingMigration = false,
  mobileInput = '',
  onInputChange,
  error,
  textInputID = '',
  dontRememberButtonTestID = '',
  isEditable = true,
  handleIsTermsPrivacyChecked,
  onSubmit,
  onPressLoginViaUserName,
}: InputViewProps) => {
  const goBack = useGoBack();
  return (
    <View>
      <MobileNumberField
        label={appStrings.MOBILE_NUMBER}
        placeholder={texts.MOBILE_NUMBER_SAMPLE}
        pattern="(999) 999 9999"
        autoComplete="tel"
        value={mobileInput}
        onInputChange={onInputChange}
        onSubmit={onSubmit}
        error={error}
        editable={isEditable}
        textInputID={textInputID}
      />
      {envConfig.SHOW_USER_NAME_PASSWORD && (
        <SigninOption lable={texts.LOGIN_VIA_USERNAME} onPress={onPressLoginViaUserName} />
      )}
      {envConfig.IS_DONT_REMEMBER_ACCOUNT_ALLOWED && (
        <DontRememberButton
          buttonTestID={dontRememberButtonTestID}
          handleIsTermsPrivacyChecked={handleIsTermsPrivacyChecked}
          disabled={!isEditable}
        />
      )}
      <LoadingModal show={loadingMigration} message={texts.SIGNING_UP} onCloseModal={goBack} />
    </View>
  );
};
