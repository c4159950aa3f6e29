import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { MobileNumberField } from '@/auth/components/MobileNumberField';
import { signInTexts } from '@/auth/signInTexts';
import { testIds } from '@/auth/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { useNavigation } from '@/core/useNavigation';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { ZTPublicScreenHeader } from '@/ui/components/ZTPublicScreenHeader';
import { LoadingModal } from '@/ui/modals/LoadingModal';

interface InputViewProps {
  mobileInput: string;
  onInputChange: (text: string) => void;
  onSubmit: () => void;
  verifying: boolean;
  screenName: string;
}

const { RECOVERY_ACCOUNT, TXT_INPUT, FORGOT_NUMBER_BUTTON } = testIds.RECOVERY_ACCOUNT_SCREEN;

/** Asks for the old number of an account. */
export const InputView = ({ mobileInput, onInputChange, onSubmit, verifying, screenName }: InputViewProps) => {
  const navigation = useNavigation();
  const askForHelp = () => {
    click_button({
      parameters: { 'Button Name': ButtonNames.FORGOT_PHONE_NUMBER, current_screen_name: screenName },
    });
    navigation.navigate('ContactUs', { ttiTimeStart: getCurrentTime() });
  };
  return (
    <>
      <LoadingModal show={verifying} message={texts.VERIFYING_NUMBER} onCloseModal={navigation.goBack} />
      <ZTPublicScreenHeader
        title={texts.NAGPALIT_AKO_NG_NUMBER}
        subtitle={texts.I_TYPE_ANG_NUMBER_NA_GAMIT_NG_IYONG_ACCOUNT}
        customContainer={styles.header}
        testID={RECOVERY_ACCOUNT}
      />
      <MobileNumberField
        label={texts.OLD_NUMBER}
        value={mobileInput}
        onInputChange={onInputChange}
        bottomLabel={signInTexts.TEN_DIGITS_PLEASE}
        onSubmit={onSubmit}
        textInputID={TXT_INPUT}
      />
      <ZTTextActionButton
        textButtonHeader={null}
        textButton={texts.FORGOT_PHONE_NUMBER}
        onPress={askForHelp}
        testID={FORGOT_NUMBER_BUTTON}
      />
    </>
  );
};

const styles = { header: { paddingBottom: 20 } };
