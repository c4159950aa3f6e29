import type { StyleProp, ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/iconNames';
import { navigate } from '@/core/navigation';
import { getRegularIcon } from '@/ui/icons/iconFamilies';
import { TOPUP_HELP_URL } from '@/wallet/rules/walletLinks';

interface HelpIcon {
  /** Without both names a press isn't reported. */
  buttonName?: string;
  screenName?: string;
  style?: StyleProp<ViewStyle>;
  webviewStyle?: StyleProp<ViewStyle>;
}

/** The header's way to the help on top-ups. */
export const getFAQIconProps = ({ buttonName = '', screenName = '', style, webviewStyle }: HelpIcon = {}) => ({
  iconName: getRegularIcon(iconNames.CIRCLE_QUESTION),
  tutorialStyle: style,
  onPress: () => {
    if (buttonName && screenName) {
      click_button({ parameters: { button_name: buttonName, current_screen_name: screenName } });
    }
    navigate('OpenHyperLinkInApp', {
      urlToNavigate: TOPUP_HELP_URL,
      showHeader: true,
      webViewStyles: webviewStyle,
    });
  },
});
