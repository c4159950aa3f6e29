import { View } from 'react-native';
import { start_share_channel } from '@/analytics/events/engagement';
import { iconNames } from '@/contract/names/iconNames';
import { envConfig } from '@/core/settings/envConfig';
import { copyText } from '@/platform/device/clipboard';
import { handOver, writeText } from '@/platform/links/openLink';
import { texts } from '@/rewards/referral/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Toast } from '@/ui/overlays/Toast';
import { createStyles } from '@/ui/theme/createStyles';

/**
 * The ways to share a link. `name` is used in events, and in the message which says that Messenger or Viber isn't
 * installed.
 */
const channels = [
  { name: 'SMS', label: texts.SHARE_VIA_SMS, icon: iconNames.MESSAGE_DOTS },
  { name: 'Messenger', label: texts.SHARE_VIA_MESSENGER, icon: iconNames.FACEBOOK_MESSENGER },
  { name: 'Viber', label: texts.SHARE_VIA_VIBER, icon: iconNames.PHONE },
  { name: 'Copy', label: texts.COPY_LINK, icon: iconNames.COPY },
] as const;
type ChannelName = (typeof channels)[number]['name'];

interface ShareChannelsProps {
  link: string;
  /** The words before the link. Messenger gets only the link. */
  message: string;
  screenName: string;
  /** Runs when a button is pressed, before the link is shared. */
  onPress?: (label: string) => void;
  onCopied?: () => void;
  testIDs: Readonly<Record<ChannelName, string>>;
}

/** Buttons that send a link by text message, Messenger or Viber, or copy it. */
export const ShareChannels = ({ link, message, screenName, onPress, onCopied, testIDs }: ShareChannelsProps) => {
  const styles = useStyles();
  const openIn = async (name: ChannelName, address: string) => {
    if (await handOver(encodeURI(address))) return;
    Toast({ message: `${name} ${texts.IS_NOT_INSTALLED_ON_YOUR_DEVICE}`, isShort: false });
  };
  const share: Readonly<Record<ChannelName, () => unknown>> = {
    SMS: () => writeText(message + link),
    Messenger: () => openIn('Messenger', envConfig.FB_MESSENGER_FORWARD_DEEP_LINK + link),
    Viber: () => openIn('Viber', envConfig.VIBER_FORWARD_DEEP_LINK + message + link),
    Copy: async () => (await copyText(link)) && onCopied?.(),
  };
  return (
    <View style={styles.buttons}>
      {channels.map(({ name, label, icon }) => (
        <LargeButton
          key={name}
          label={label}
          iconComponent={<FAIcon icon={icon} size={20} color={styles.label.color} />}
          onPress={() => {
            onPress?.(label);
            start_share_channel({ parameters: { channel: name, current_screen_name: screenName } });
            share[name]();
          }}
          buttonStyles={styles[name]}
          textStyles={styles.label}
          buttonTestID={testIDs[name]}
        />
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  buttons: { gap: 8 },
  label: { color: theme.colorBGTextHigh },
  SMS: { backgroundColor: theme.accentDefault },
  Messenger: { backgroundColor: theme.messenger },
  Viber: { backgroundColor: theme.viberColor },
  Copy: { backgroundColor: theme.primaryBase },
}));
