import { click_button } from '@/analytics/events/popups';
import { signInTexts as texts } from '@/auth/signInTexts';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { invokeDialer } from '@/core/invokeDialer';
import { envConfig } from '@/core/settings/envConfig';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Spacing } from '@/ui/styles/spacing';
import { useTheme } from '@/ui/theme/themeContext';

interface HotlineButtonProps {
  /** The name of the screen in events. */
  screenName: string;
  /** The name under which events report the press. */
  buttonName?: string;
}

/** Opens the phone's dialer with the hotline's number. */
export const HotlineButton = ({ screenName, buttonName = ButtonNames.CALL_ZENTARO_HOTLINE }: HotlineButtonProps) => (
  <LargeButton
    label={texts.CALL_ZENTARO_HOTLINE}
    iconComponent={<FAIcon icon={iconNames.PHONE} size={20} color={useTheme().colorBGTextHigh} />}
    onPress={() => {
      click_button({ parameters: { 'Button Name': buttonName, current_screen_name: screenName } });
      invokeDialer(envConfig.HELPLINE_NUMBER);
    }}
    // Less padding, so that the number fits beside its icon on the smallest phones.
    buttonStyles={{ paddingHorizontal: Spacing.smaller }}
    buttonTestID="call-hotline-btn"
  />
);
