import { OTPView, type OTPViewProps } from '@/ui/fields/OTPView';
import type { DigitEntry } from './useDigitEntry';

interface DigitBoxesProps extends Pick<OTPViewProps, 'noteText' | 'isBottomsheet'> {
  entry: DigitEntry;
  /** An MPIN: dots in place of the digits. */
  isMpin?: boolean;
  /** The digits stay as they are. */
  isDeaf: boolean;
  testID: string;
}

const ignore = () => {};

/** The digits of a code or MPIN as they are entered, and what is wrong with them. */
export const DigitBoxes = ({ entry, isMpin = false, isDeaf, testID, ...look }: DigitBoxesProps) => (
  <OTPView
    {...look}
    otpArray={entry.digits.map((_, place) => place)}
    otp={entry.digits}
    setOtp={isDeaf ? ignore : entry.edit}
    secureTextEntry={isMpin}
    mode={isMpin ? 'mpin' : 'otp'}
    isError={entry.errorText !== ''}
    errorText={entry.errorText}
    otpTestID={testID}
  />
);
