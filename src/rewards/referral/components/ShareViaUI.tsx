import { Text, View } from 'react-native';
import { click_popup_button } from '@/analytics/events/popups';
import { popUpNames } from '@/contract/names/analyticsNames';
import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { testIds } from '@/rewards/referral/testIds';
import { texts } from '@/rewards/referral/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { ShareChannels } from './ShareChannels';

const ids = testIds.SHARE_VIA_SOCIAL;

const testIDs = { SMS: ids.SMS_BTN, Messenger: ids.FB_BTN, Viber: ids.VIBER_BTN, Copy: ids.COPY_BTN };

interface ShareViaUIProps {
  referralCode?: string;
  onClose?: () => void;
  screenName: string;
}

/**
 * The content of the sheet with which the owner invites a customer. The sheet stays open, so the owner can share the
 * link in several ways.
 */
export const ShareViaUI = ({ referralCode = '', onClose, screenName }: ShareViaUIProps) => {
  const styles = useStyles();
  const reportPress = (label: string) =>
    click_popup_button({
      parameters: {
        'Button Name': label,
        'Popup Name': popUpNames.ShareReferralCode,
        current_screen_name: screenName,
      },
    });
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <TouchableOpacity
          onPress={onClose}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={appStrings.CLOSE}
          {...getID(ids.CLOSE_ICON_BTN)}
        >
          <FAIcon icon={iconNames.CLOSE} size={20} color={styles.icon.color} />
        </TouchableOpacity>
        <Text style={styles.title} accessibilityRole="header" {...getID(ids.TITLE)}>
          {texts.MIRABO_TITLE}
        </Text>
      </View>
      <Text style={styles.text}>{texts.SHARE_SIGN_UP_LINK}</Text>
      <ShareChannels
        link={envConfig.INVITE_SUKI_BASE_URL + referralCode}
        message={texts.MIRABO_REFERRAL_MESSAGE}
        screenName={screenName}
        onPress={reportPress}
        testIDs={testIDs}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { paddingTop: 20, paddingHorizontal: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { color: theme.textMid },
  title: { ...Typography.boldText, ...TextSize.title, flex: 1, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, marginVertical: 12, textAlign: 'center', color: theme.textMid },
}));
