import { Text } from 'react-native';
import { type DeliveryChannel, OTP_DELIVERY_CONFIG } from '@/auth/rules/otpConstants';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { verifyOtpTexts } from '@/auth/rules/verifyOtpTexts';
import { texts } from '@/auth/texts';
import { formatMobileNumber3Parts } from '@/core/values/mobileNumbers';
import { Strong } from './Strong';

interface SentCodeNoteProps {
  /** The number in any format. */
  mobile: string;
  /** Shows the whole number, so that the owner can find a typing mistake. */
  isWhole?: boolean;
  deliveryChannel?: string;
}

/** Tells the owner where the code was sent, and how long it is valid. */
export const SentCodeNote = ({ mobile, isWhole = false, deliveryChannel }: SentCodeNoteProps) => {
  const tenDigits = lastTenDigits(mobile);
  const number = isWhole ? formatMobileNumber3Parts(tenDigits) : `0${tenDigits.slice(0, 3)} ••• ${tenDigits.slice(6)}`;
  const channel = OTP_DELIVERY_CONFIG[deliveryChannel as DeliveryChannel]?.label;
  return (
    <Text>
      {`${texts.FETCH_SUB_TITLE_VERIFY_OTP} ${number ?? mobile}`}
      {channel && ` ${texts.VIA} `}
      {channel && <Strong>{channel}</Strong>}
      {`.\n${verifyOtpTexts.SUBHEADER_SMS_TEXT_3.trim()}`}
    </Text>
  );
};
