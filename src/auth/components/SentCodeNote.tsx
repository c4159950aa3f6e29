import { Text } from 'react-native';
import { lastTenDigits } from '@/auth/rules/sentNumber';
import { type DeliveryChannel, OTP_DELIVERY_CONFIG } from '@/auth/tables/otpConstants';
import { verifyOtpTexts } from '@/auth/tables/verifyOtpTexts';
import { texts } from '@/auth/texts';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

interface SentCodeNoteProps {
  /** In any form. */
  mobile: string;
  deliveryChannel?: string;
}

/** Where a code has gone, and how long it lasts. */
export const SentCodeNote = ({ mobile, deliveryChannel }: SentCodeNoteProps) => {
  const styles = useStyles(build);
  const number = `0${lastTenDigits(mobile)}`;
  return (
    <Text>
      {`${texts.FETCH_SUB_TITLE_VERIFY_OTP} ${number.slice(0, 4)} ••• ${number.slice(7)} ${texts.VIA}`}
      <Text style={styles.strong}>{` ${OTP_DELIVERY_CONFIG[deliveryChannel as DeliveryChannel]?.label ?? ''}`}</Text>
      {`.\n${verifyOtpTexts.SUBHEADER_SMS_TEXT_3.trim()}`}
    </Text>
  );
};

const build = (theme: Palette) => ({ strong: { ...Typography.boldText, fontSize: 13, color: theme.textHigh } });
