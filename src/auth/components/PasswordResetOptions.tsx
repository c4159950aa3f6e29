import { View } from 'react-native';
import { PASSWORD_RESET_FAILED } from '@/auth/tables/mpinScreenTexts';
import { iconNames } from '@/contract/iconNames';
import { RenderItemOption } from './RenderItemOption';

interface PasswordResetOptionsProps {
  /** Asks to be called back. */
  onPressTicket: () => void;
  /** Calls the helpline. */
  onPressCall: () => void;
}

const { customer, tel } = PASSWORD_RESET_FAILED.options;

/** Who can help an owner whose password could not be reset. */
export const PasswordResetOptions = ({ onPressTicket, onPressCall }: PasswordResetOptionsProps) => (
  <View>
    <RenderItemOption icon={iconNames.USER_HEADSET} {...customer} onPressButton={onPressTicket} />
    <RenderItemOption icon={iconNames.PHONE} {...tel} onPressButton={onPressCall} />
  </View>
);
