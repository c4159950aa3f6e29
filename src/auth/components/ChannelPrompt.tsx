import { View } from 'react-native';
import { type DeliveryChannel, OTP_DELIVERY_CONFIG } from '@/auth/rules/otpConstants';
import { VERIFICATION_OPTIONS } from '@/auth/rules/verificationOptionTables';
import { formatMobileNumber3Parts } from '@/core/values/mobileNumbers';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Dialog } from '@/ui/modals/Dialog';
import { Containers } from '@/ui/styles/containers';
import { useTheme } from '@/ui/theme/themeContext';

interface ChannelPromptProps {
  /** The channel that the owner has picked. Without it, the prompt is hidden. */
  channel?: DeliveryChannel;
  /** Ten digits. */
  mobile: string;
  onConfirm: (channel: DeliveryChannel) => void;
  onClose: () => void;
}

const icons = { viber: VERIFICATION_OPTIONS.VIA_VIBER_OTP, call: VERIFICATION_OPTIONS.VIA_VOICE_OTP } as const;

/** Asks the owner to confirm before a code is sent by a channel that not every phone has. */
export const ChannelPrompt = ({ channel, mobile, onConfirm, onClose }: ChannelPromptProps) => {
  const { iconLightBG, primaryBase } = useTheme();
  const prompt = channel && OTP_DELIVERY_CONFIG[channel].promptModalConfig;
  if (!channel || !prompt) return null;
  return (
    <Dialog
      isDark
      onCloseModal={onClose}
      picture={
        <View style={[styles.disc, { backgroundColor: iconLightBG }]}>
          <FAIcon icon={icons[channel as keyof typeof icons].CTA_ICON_SVG} size={32} color={primaryBase} />
        </View>
      }
      title={`${prompt.TITLE}\n${formatMobileNumber3Parts(mobile) ?? mobile}`}
      message={prompt.INSTRUCTION}
      primary={{
        label: prompt.PRIMARY_CTA,
        onPress: () => onConfirm(channel),
        buttonTestID: 'channel-prompt-confirm-btn',
      }}
      secondary={{ label: prompt.SECONDARY_CTA, onPress: onClose, buttonTestID: 'channel-prompt-cancel-btn' }}
    />
  );
};

const styles = { disc: { ...Containers.columnCenterCenter, width: 72, height: 72, borderRadius: 36 } };
