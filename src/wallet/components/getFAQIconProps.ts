import type { StyleProp, ViewStyle } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { iconNames } from '@/contract/names/iconNames';
import { navigate } from '@/core/navigation';
import { getRegularIcon } from '@/ui/icons/iconFamilies';
import { TOPUP_HELP_URL } from '@/wallet/rules/walletLinks';

interface HelpIcon {
  /** A press is reported only if both names are given. */
  buttonName?: string;
  screenName?: string;
  style?: StyleProp<ViewStyle>;
  webviewStyle?: StyleProp<ViewStyle>;
  /** The help page. The default is the page about top-ups. */
  address?: string;
}

/** Props for the help button in a header. */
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
