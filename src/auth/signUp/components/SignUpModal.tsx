import { useEffect } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { dropSignUpDraft } from '@/auth/state/signUpDraft';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { StoreProfile } from '@/contract/records/profile';
import { appStrings } from '@/core/appStrings';
import { hotlineNumber } from '@/core/hotline';
import { invokeDialer } from '@/core/invokeDialer';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { envConfig } from '@/core/settings/envConfig';
import { openInApp } from '@/platform/links/openLink';
import { isServiceableStores } from '@/profile/rules/storeStatus';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTTextActionButton } from '@/ui/buttons/ZTTextActionButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';

interface SignUpModalProps {
  isVisible: boolean;
  /** Called with `false` when the owner closes the pop-up or presses its main button, before the other callbacks. */
  setVisibility: (isVisible: boolean) => void;
  /** The name of the screen in events. */
  screenName?: string;
  eventPopupName?: string;
  title: string;
  subtitle?: string;
  note?: string;
  /** True if the app doesn't serve this type of store yet. The pop-up then has another picture by default. */
  isNonServiceable?: boolean;
  /** A key of `illustrationNames`. */
  illustration?: string;
  /** True for a signed-in store that can only sell e-services. */
  eserveUnserviceable?: boolean;
  /** Shows a back arrow instead of a cross. Set it only for a signed-in store. */
  isCustom?: boolean;
  customButtonLabel?: string;
  showRightArrowIcon?: boolean;
  showHotline?: boolean;
  /** Runs when the owner closes the pop-up. Without it, a signed-out owner goes to the first screen. */
  onCustomCloseModal?: () => void;
  /**
   * Runs when a signed-in owner presses the main button. Without it, the button opens the home screen, but only if this
   * type of store can order stock.
   */
  onCustomNavigation?: () => void;
}

/**
 * Tells an owner that the app doesn't serve their store or place yet. For a new owner, the sign-up usually ends here.
 */
export const SignUpModal = ({
  isVisible,
  setVisibility,
  screenName = '',
  eventPopupName,
  title,
  subtitle,
  note,
  isNonServiceable = false,
  illustration = isNonServiceable ? illustrationNames.PENDING : illustrationNames.MANAGING_STORE,
  eserveUnserviceable = false,
  isCustom = false,
  customButtonLabel,
  showRightArrowIcon = false,
  showHotline = false,
  onCustomCloseModal,
  onCustomNavigation,
}: SignUpModalProps) => {
  const isSignedIn = isCustom || eserveUnserviceable;
  const ownLabel = customButtonLabel || appStrings.BACK_TO_HOME;

  useEffect(() => {
    if (!isVisible) return;
    // Without `onCustomCloseModal`, a new owner who closes this pop-up goes back to the first screen. That ends the
    // sign-up, so delete the entered values.
    if (!isSignedIn && !onCustomCloseModal) dropSignUpDraft();
    if (eventPopupName) view_popup({ parameters: { popup_name: eventPopupName, current_screen_name: screenName } });
  }, [isVisible]);

  const report = (name: string) =>
    click_popup_button({ parameters: { 'Button Name': name, current_screen_name: screenName } });

  const close = () => {
    setVisibility(false);
    report(isCustom ? 'Left Icon' : 'Close Icon');
    if (onCustomCloseModal) onCustomCloseModal();
    else if (!isSignedIn) navigate('GetStartedScreen');
  };

  const act = () => {
    report(isCustom ? ownLabel : texts.FOLLOW_US_ON_FACEBOOK_CTA);
    setVisibility(false);
    if (!isSignedIn) {
      dropSignUpDraft();
      navigate('GetStartedScreen');
      openInApp(envConfig.FB_DEEPLINK, envConfig.FB_URL);
      return;
    }
    if (onCustomNavigation) return onCustomNavigation();
    const { store_type } = keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
    if (isServiceableStores(store_type)) navigate('ProductHome');
  };

  const { colorBGTextHigh, textMid } = useTheme();
  return (
    <Dialog
      isDark
      isVisible={isVisible}
      onCloseModal={null}
      onRequestClose={close}
      picture={
        <>
          <TouchableOpacity
            style={[styles.close, isCustom && styles.closeAtLeft]}
            onPress={close}
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel={appStrings.CLOSE}
            {...getID('sign-up-modal-close-btn')}
          >
            <FAIcon icon={isCustom ? iconNames.ARROW_LEFT : iconNames.CLOSE} size={24} color={textMid} />
          </TouchableOpacity>
          <ZTIcons icon={illustration} />
        </>
      }
      title={title}
      message={[subtitle, note].filter(Boolean).join('\n') || undefined}
      primary={{
        label: isSignedIn ? ownLabel : texts.FOLLOW_US_ON_FACEBOOK_CTA,
        onPress: act,
        rightIconComponent: showRightArrowIcon && (
          <FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={colorBGTextHigh} />
        ),
        buttonTestID: 'sign-up-modal-btn',
      }}
    >
      {showHotline && (
        <ZTTextActionButton
          textButtonHeader={null}
          textButton={texts.HOTLINE(hotlineNumber)}
          onPress={() => invokeDialer(envConfig.HELPLINE_NUMBER)}
          testID="sign-up-modal-hotline"
        />
      )}
    </Dialog>
  );
};

const styles = {
  close: { position: 'absolute', top: 14, right: 14, zIndex: 1 },
  closeAtLeft: { left: 14, right: 'auto' },
} as const;
