import { click_button } from '@/analytics/events/popups';
import { signInTexts as texts } from '@/auth/signInTexts';
import { screenNames } from '@/contract/names/screenNames';
import { useNavigation } from '@/core/useNavigation';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';

interface DontRememberButtonProps {
  buttonTestID?: string;
  handleIsTermsPrivacyChecked?: (action: () => void) => void;
  disabled?: boolean;
}

/** Despite its name, this button is for owners who have a new mobile number. It opens the number change. */
export const DontRememberButton = ({
  buttonTestID = '',
  handleIsTermsPrivacyChecked,
  disabled = false,
}: DontRememberButtonProps) => {
  const navigation = useNavigation();
  const changeNumber = () => {
    click_button({
      parameters: {
        'Button Name': 'Nagpalit ako ng number Button',
        current_screen_name: screenNames.SignUpFlow.LoginActivity,
      },
    });
    navigation.navigate('ChangeNumberScreen');
  };
  return (
    <ZTTextActionButton
      textButtonHeader={texts.DID_YOU_CHANGE_YOUR_NUMBER}
      textButton={texts.RECOVER_ACCOUNT}
      onPress={() => handleIsTermsPrivacyChecked?.(changeNumber)}
      disabled={disabled}
      testID={buttonTestID}
    />
  );
};
