import { ResetHelp } from '@/auth/mpin/components/ResetHelp';
import { getChangeMpinForgotPassword } from '@/auth/rules/mpinFlowHelpers';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';

/** Help for an owner who doesn't know the MPIN that a change asks for. */
const ChangeMpinForgotPassword = ({ route }: ScreenProps<'ChangeMpinForgotPassword'>) => (
  <ResetHelp
    params={route.params}
    screenName={screenNames.MPIN.ChangeMpinForgotPasswordScreen}
    {...getChangeMpinForgotPassword()}
    ticketButtonName={ButtonNames.CREATE_RESET_PASSWORD_TICKET}
  />
);

export default ChangeMpinForgotPassword;
