import { Text, View } from 'react-native';
import { isActive, isUnserviceableStores } from '@/account/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/account/state/storeServiceStatusesSlice';
import { click_popup_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { SignUpModal } from '@/auth/components/SignUpModal';
import { popUpNames } from '@/contract/analyticsNames';
import { ButtonNames } from '@/contract/buttonNames';
import type { StoreProfile } from '@/contract/records/profile';
import { storageKeys } from '@/contract/storageKeys';
import { appStrings } from '@/core/appStrings';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/store';
import { ZTButton } from '@/ui/components/ZTButton';
import { ZTModal } from '@/ui/modals/ZTModal';
import { customStyles } from '@/ui/styles/customStyles';
import type { Palette } from '@/ui/theme/palette';
import { useStyles } from '@/ui/theme/useStyles';
import { openTab, type Refusal } from './openTab';
import { texts } from './tabMenu';

const { largeButton, ztDialog } = customStyles;

const build = (theme: Palette) => ({
  title: ztDialog.title({ appTheme: theme, hasLogo: false }),
  text: ztDialog.subtitle({ appTheme: theme }),
  button: largeButton.buttonStyles({ appTheme: theme, customStyles: { width: '100%', marginBottom: 24 } }),
  label: largeButton.textStyles({ appTheme: theme }),
  card: { paddingHorizontal: 20 },
});

/** A store that can't order stock goes on with what it can do. */
const leadOn = () => {
  const { store_type } = keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
  const { ORDERS } = read(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  openTab(!isUnserviceableStores(store_type) || isActive(ORDERS) ? 'Home' : 'Services', false);
};

/** Tells why a tab didn't open. */
export const TabRefusal = ({ refusal, onClose }: { refusal: Refusal | undefined; onClose: () => void }) => {
  const styles = useStyles(build);
  if (!refusal) return null;
  const screenName = screenHistory().currentScreen;
  if (refusal === 'unserviceable') {
    return (
      <SignUpModal
        isVisible
        setVisibility={onClose}
        title={texts.ESERVE_UNSERVICEABLE_TITLE}
        subtitle={texts.ESERVE_UNSERVICEABLE_SUBTITLE}
        eserveUnserviceable
        showRightArrowIcon
        showHotline
        onCustomCloseModal={leadOn}
        onCustomNavigation={leadOn}
        eventPopupName={popUpNames.OrderingComingSoon}
        screenName={screenName}
      />
    );
  }
  const close = () => {
    const parameters = {
      'Popup Name': popUpNames.ManageCommingSoon,
      'Button Name': ButtonNames.BUMALIK,
      current_screen_name: screenName,
    };
    click_popup_button({ parameters });
    onClose();
  };
  return (
    <ZTModal hasContainer onCloseModal={null} onRequestClose={close}>
      <View style={styles.card}>
        <Text style={styles.title}>{texts.COMING_SOON_TITLE}</Text>
        <Text style={styles.text}>{appStrings.MALAPIT_NA_ITO_MAGING_AVAILABLE_PARA_SA_IYO}</Text>
        <ZTButton label={appStrings.BUMALIK} onPress={close} buttonStyles={styles.button} textStyles={styles.label} />
      </View>
    </ZTModal>
  );
};
