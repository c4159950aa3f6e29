import { Text, View } from 'react-native';
import { type DeliveryChannel, OTP_DELIVERY_CONFIG } from '@/auth/tables/otpConstants';
import { VERIFICATION_OPTIONS } from '@/auth/tables/verificationOptionTables';
import { formatMobileNumber3Parts } from '@/core/mobileNumbers';
import { LargeButton } from '@/ui/components/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTModal } from '@/ui/modals/ZTModal';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';

interface ChannelPromptProps {
  /** The channel that the owner has picked; none hides the prompt. */
  channel?: DeliveryChannel;
  /** Ten digits. */
  mobile: string;
  onConfirm: (channel: DeliveryChannel) => void;
  onClose: () => void;
}

const icons = { viber: VERIFICATION_OPTIONS.VIA_VIBER_OTP, call: VERIFICATION_OPTIONS.VIA_VOICE_OTP } as const;

/** Asks before a code goes out by a channel that not every phone has. */
export const ChannelPrompt = ({ channel, mobile, onConfirm, onClose }: ChannelPromptProps) => {
  const styles = useStyles(build);
  const prompt = channel && OTP_DELIVERY_CONFIG[channel].promptModalConfig;
  if (!channel || !prompt) return null;
  return (
    <ZTModal onCloseModal={onClose} onRequestClose={onClose} hasContainer containerStyles={styles.card}>
      <View style={styles.disc}>
        <FAIcon icon={icons[channel as keyof typeof icons].CTA_ICON_SVG} size={32} color={styles.icon.color} />
      </View>
      <Text style={styles.title}>{`${prompt.TITLE}\n${formatMobileNumber3Parts(mobile) ?? mobile}`}</Text>
      <Text style={styles.text}>{prompt.INSTRUCTION}</Text>
      <LargeButton
        label={prompt.PRIMARY_CTA}
        onPress={() => onConfirm(channel)}
        buttonStyles={styles.button}
        buttonTestID="channel-prompt-confirm-btn"
      />
      <LargeButton
        isPlain
        label={prompt.SECONDARY_CTA}
        onPress={onClose}
        buttonStyles={styles.button}
        buttonTestID="channel-prompt-cancel-btn"
      />
    </ZTModal>
  );
};

const build = (theme: Palette) =>
  ({
    card: {
      alignItems: 'center',
      width: '88%',
      maxWidth: 420,
      paddingHorizontal: 20,
      paddingTop: 28,
      paddingBottom: 8,
      borderWidth: 1,
      borderColor: theme.borderPrimary,
      backgroundColor: theme.surface,
    },
    disc: {
      ...Containers.columnCenterCenter,
      width: 72,
      height: 72,
      borderRadius: 36,
      backgroundColor: theme.iconLightBG,
    },
    icon: { color: theme.primaryBase },
    title: {
      ...Typography.boldText,
      paddingTop: 16,
      fontSize: 17,
      lineHeight: 28,
      textAlign: 'center',
      color: theme.textHigh,
    },
    text: {
      ...Typography.regularText,
      paddingBottom: 20,
      fontSize: 15,
      lineHeight: 24,
      textAlign: 'center',
      color: theme.textMid,
    },
    button: { alignSelf: 'stretch' },
  }) as const;
