import { ResetHelp } from '@/auth/mpin/components/ResetHelp';
import { getChangeMpinForgotPassword } from '@/auth/rules/mpinFlowHelpers';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';

/** Offers help to an owner who wants to change the MPIN, but has forgotten the current one. */
const ChangeMpinForgotPassword = ({ route }: ScreenProps<'ChangeMpinForgotPassword'>) => (
  <ResetHelp
    params={route.params}
    screenName={screenNames.MPIN.ChangeMpinForgotPasswordScreen}
    {...getChangeMpinForgotPassword()}
    ticketButtonName={ButtonNames.CREATE_RESET_PASSWORD_TICKET}
  />
);

export default ChangeMpinForgotPassword;
