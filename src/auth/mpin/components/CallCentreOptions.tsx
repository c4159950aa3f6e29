import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { invokeDialer } from '@/core/invokeDialer';
import { envConfig } from '@/core/settings/envConfig';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { PasswordResetOptions } from './PasswordResetOptions';
import { useAskForCall } from './useAskForCall';

interface CallCentreOptionsProps {
  isSignedOut: boolean;
  /** The owner's mobile number, with its leading 0. */
  mobile?: string;
  ticketSubLabel?: string;
  /** The name under which events report the request for a call. */
  ticketButtonName: string;
  screenName: string;
}

/** Two ways to reach the call centre: the owner can ask for a call, or call it. */
export const CallCentreOptions = ({
  isSignedOut,
  mobile,
  ticketSubLabel,
  ticketButtonName,
  screenName,
}: CallCentreOptionsProps) => {
  const { askForCall, pending } = useAskForCall();
  const press = (buttonName: string, action: () => void) => () => {
    click_button({ parameters: { 'Button Name': buttonName, current_screen_name: screenName } });
    action();
  };
  return (
    <>
      <PasswordResetOptions
        onPressTicket={press(ticketButtonName, () => askForCall(isSignedOut, mobile))}
        ticketSubLabel={ticketSubLabel}
        onPressCall={press(ButtonNames.CALL_ZENTARO, () => invokeDialer(envConfig.HELPLINE_NUMBER))}
      />
      <LoadingModal show={pending !== ''} message={pending} />
    </>
  );
};
