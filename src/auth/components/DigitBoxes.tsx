import { OTPView, type OTPViewProps } from '@/ui/fields/OTPView';
import type { DigitEntry } from './useDigitEntry';

interface DigitBoxesProps extends Pick<OTPViewProps, 'noteText' | 'isBottomsheet'> {
  entry: DigitEntry;
  /** True for an MPIN, which shows dots instead of digits. */
  isMpin?: boolean;
  isInputLocked: boolean;
  testID: string;
}

const ignore = () => {};

/** Shows the digits of a code or MPIN while the owner enters them, and the error if they are refused. */
export const DigitBoxes = ({ entry, isMpin = false, isInputLocked, testID, ...look }: DigitBoxesProps) => (
  <OTPView
    {...look}
    otpArray={entry.digits.map((_, place) => place)}
    otp={entry.digits}
    setOtp={isInputLocked ? ignore : entry.edit}
    secureTextEntry={isMpin}
    mode={isMpin ? 'mpin' : 'otp'}
    isError={entry.errorText !== ''}
    errorText={entry.errorText}
    otpTestID={testID}
  />
);
