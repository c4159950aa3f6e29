import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { texts } from '@/catalog/shelfTexts';
import { FBM_PACKAGE_NAME } from '@/contract/messengers';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import type { CustomListEntry } from '@/contract/records/marketingTool';
import { appStrings } from '@/core/appStrings';
import { envConfig } from '@/core/settings/envConfig';
import { openLinkOrStorePage } from '@/platform/links/openLink';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface CustomCategoryModalProps {
  customListData: Partial<CustomListEntry>;
  screenName?: string;
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  // Both functions open the screen or category that the owner had chosen before this pop-up appeared.
  onSubscribe?: () => void;
  onMaybeLater?: () => void;
}

const { MESSENGER_DAILY_DEALS, MESSENGER_SCHEME: scheme } = envConfig;
const chat = Platform.OS === 'android' ? MESSENGER_DAILY_DEALS.replace('https', 'fb-messenger') : MESSENGER_DAILY_DEALS;

/** Shown when the owner leaves the daily deals. It offers a chat with news about the next deals. */
export const CustomCategoryModal = ({
  customListData: { id: custom_list_id },
  screenName: current_screen_name = '',
  isVisible,
  setVisible,
  onSubscribe,
  onMaybeLater,
}: CustomCategoryModalProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const popup_name = popUpNames.CUSTOM_LIST_EXIT;
  useEffect(() => {
    if (isVisible) view_popup({ parameters: { popup_name, current_screen_name } });
  }, [isVisible, popup_name, current_screen_name]);
  const close = (button_name: string, goOn?: () => void) => {
    goOn?.();
    setVisible(false);
    click_popup_button({ parameters: { custom_list_id, current_screen_name, popup_name, button_name } });
  };
  const subscribe = () => {
    openLinkOrStorePage(chat, { scheme, packageName: FBM_PACKAGE_NAME });
    close(ButtonNames.MAIN_CTA, onSubscribe);
  };
  const later = () => close(ButtonNames.SECONDARY_CTA, onMaybeLater);
  return (
    <Dialog
      isVisible={isVisible}
      onCloseModal={null}
      onRequestClose={later}
      width="90%"
      cardStyles={styles.card}
      picture={
        <View style={styles.picture}>
          <ZTIcons icon={illustrationNames.CONNECT} />
        </View>
      }
      title={texts.DAILY_DEALS_TITLE}
      message={texts.DAILY_DEALS_SUBTITLE}
      primary={{
        label: texts.DAILY_DEALS_SUBSCRIBE_BTN,
        onPress: subscribe,
        buttonStyles: styles.subscribe,
        iconComponent: <FAIcon icon={iconNames.FACEBOOK_MESSENGER} size={16} color={theme.colorBGTextHigh} />,
        buttonTestID: 'daily-deals-subscribe-btn',
      }}
      secondary={{ label: appStrings.MAYBE_LATER, onPress: later, buttonTestID: 'daily-deals-later-btn' }}
    />
  );
};

const useStyles = createStyles((theme) => ({
  card: { maxWidth: 350, overflow: 'hidden' },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
    height: 180,
    marginTop: -24,
    marginHorizontal: -20,
    backgroundColor: theme.iconLightBG,
  },
  subscribe: { gap: 8, backgroundColor: theme.customListDailyModal },
}));
