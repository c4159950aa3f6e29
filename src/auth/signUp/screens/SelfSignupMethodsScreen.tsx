import { lastTenDigits } from '@/auth/rules/sentNumber';
import { SignUpFrame } from '@/auth/signUp/components/SignUpFrame';
import { SignUpHeader } from '@/auth/signUp/components/SignUpHeader';
import { SignUpMethods } from '@/auth/signUp/components/SignUpMethods';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { formatMobileNumber3Parts } from '@/core/values/mobileNumbers';
import { totalSteps } from '@/profile/rules/profileUpgradeConstants';

const current_screen_name = screenNames.SelfSignupMethodsActivity;

/** Asks a new owner how to send the code that verifies the store's number. */
const SelfSignupMethodsScreen = ({ route: { params } }: ScreenProps<'SelfSignupMethodsScreen'>) => (
  <SignUpFrame step={totalSteps - 1} screenName={current_screen_name}>
    <SignUpHeader
      title={texts.PROVE_YOUR_NUMBER}
      description={texts.WE_SEND_A_CODE_TO(
        formatMobileNumber3Parts(lastTenDigits(params.mobileNumber)) ?? params.mobileNumber,
      )}
    />
    <SignUpMethods {...params} current_screen_name={current_screen_name} />
  </SignUpFrame>
);

export default SelfSignupMethodsScreen;
