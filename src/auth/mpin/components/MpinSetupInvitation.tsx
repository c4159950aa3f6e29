import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button, view_popup } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { screensHistorySlice } from '@/analytics/state/screensHistorySlice';
import { useSkipMPINSetupReminder } from '@/auth/mpin/requests/mpinSetupReminder';
import { REMIND_MPIN_SETUP_BOTTOMSHEET_DATA } from '@/auth/mpin/rules/mpinSetupTexts';
import { BottomSheets } from '@/contract/names/analyticsNames';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTModal } from '@/ui/modals/ZTModal';
import { createStyles } from '@/ui/theme/createStyles';
import { MpinBenefits } from './MpinBenefits';
import { useMpinSetup } from './useMpinSetup';

const { primaryCTA, secondaryCTA } = REMIND_MPIN_SETUP_BOTTOMSHEET_DATA;

const reportPress = (label: string) =>
  click_button({ parameters: { 'Button Name': label, current_screen_name: screenHistory().currentScreen } });

interface MpinSetupInvitationProps {
  /** True while the invitation is hidden, because the owner still has to finish another screen. */
  isHeldBack: boolean;
}

/** Invites the owner to create a 4-digit password, now or later. */
export const MpinSetupInvitation = ({ isHeldBack }: MpinSetupInvitationProps) => {
  const styles = useStyles();
  const [isOpen, setOpen] = useState(true);
  const isVisible = isOpen && !isHeldBack;
  const currentScreen = useSelector(screensHistorySlice.selectors.currentScreen);
  const { setUpMpin, renderBottomSheets } = useMpinSetup();
  const { callSkipMPINSetupReminder } = useSkipMPINSetupReminder();

  useEffect(() => {
    if (!isVisible) return;
    view_popup({ parameters: { popup_name: BottomSheets.RemindMeSetupMPIN, screen_name: currentScreen } });
  }, [isVisible, currentScreen]);

  const create = () => {
    reportPress(primaryCTA.label);
    setOpen(false);
    setUpMpin();
  };
  const skip = () => {
    reportPress(secondaryCTA.eventName);
    setOpen(false);
    callSkipMPINSetupReminder();
  };

  return (
    <>
      <ZTModal
        isVisible={isVisible}
        animationType="slide"
        onCloseModal={null}
        onRequestClose={() => setOpen(false)}
        wrapperStyles={styles.window}
      >
        <View style={styles.card}>
          <View style={styles.picture}>
            <ZTIcons icon={illustrationNames.SECURITY} />
          </View>
          <ScrollView>
            <MpinBenefits />
          </ScrollView>
          <LargeButton label={primaryCTA.label} onPress={create} buttonTestID="mpin-setup-create-btn" />
          <LargeButton isPlain label={secondaryCTA.label} onPress={skip} buttonTestID="mpin-setup-later-btn" />
        </View>
      </ZTModal>
      {renderBottomSheets()}
    </>
  );
};

const useStyles = createStyles((theme) => ({
  window: { justifyContent: 'flex-end' },
  picture: { alignItems: 'center', marginTop: -62 },
  card: {
    width: '100%',
    paddingHorizontal: 20,
    paddingBottom: 8,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: theme.borderPrimary,
    backgroundColor: theme.surface,
  },
}));
