import { View } from 'react-native';
import { PASSWORD_RESET_FAILED } from '@/auth/rules/mpinScreenTexts';
import { iconNames } from '@/contract/names/iconNames';
import { RenderItemOption } from './RenderItemOption';

interface PasswordResetOptionsProps {
  /** Asks the call centre to call the owner. */
  onPressTicket: () => void;
  /** The small text on the button that calls `onPressTicket`. */
  ticketSubLabel?: string;
  /** Calls the helpline. */
  onPressCall: () => void;
}

const { customer, tel } = PASSWORD_RESET_FAILED.options;

/** Offers two ways to get help if an owner's password could not be reset. */
export const PasswordResetOptions = ({
  onPressTicket,
  ticketSubLabel = customer.subLabel,
  onPressCall,
}: PasswordResetOptionsProps) => (
  <View>
    <RenderItemOption
      icon={iconNames.USER_HEADSET}
      label={customer.label}
      subLabel={ticketSubLabel}
      onPressButton={onPressTicket}
    />
    <RenderItemOption icon={iconNames.PHONE} {...tel} onPressButton={onPressCall} />
  </View>
);
