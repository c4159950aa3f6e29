import type { StyleProp, ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { navigate } from '@/core/navigation';
import { getRegularIcon } from '@/ui/icons/iconFamilies';
import { TOPUP_HELP_URL } from '@/wallet/rules/walletLinks';

interface HelpIcon {
  /** Without both names a press isn't reported. */
  buttonName?: string;
  screenName?: string;
  style?: StyleProp<ViewStyle>;
  webviewStyle?: StyleProp<ViewStyle>;
  /** The page that helps; that on top-ups without it. */
  address?: string;
}

/** The header's way to help. */
export const getFAQIconProps = ({
  buttonName = '',
  screenName = '',
  style,
  webviewStyle,
  address = TOPUP_HELP_URL,
}: HelpIcon = {}) => ({
  iconName: getRegularIcon(iconNames.CIRCLE_QUESTION),
  tutorialStyle: style,
  onPress: () => {
    if (buttonName && screenName) {
      click_button({ parameters: { button_name: buttonName, current_screen_name: screenName } });
    }
    navigate('OpenHyperLinkInApp', {
      urlToNavigate: address,
      showHeader: true,
      webViewStyles: webviewStyle,
    });
  },
});
