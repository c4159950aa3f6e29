import { useEffect } from 'react';
import { View } from 'react-native';
import { click_popup_button, close_popup } from '@/analytics/events/popups';
import { view_screen } from '@/analytics/screenHistory';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { insuranceTexts as texts } from '@/eservices/insurance/texts';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { PageHeading } from '@/ui/components/PageHeading';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { BackButton } from '@/ui/header/BackButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { ZTModal } from '@/ui/modals/ZTModal';
import { ScreenFrame } from '@/ui/templates/ScreenFrame';
import { createStyles } from '@/ui/theme/createStyles';

const statusObjects = {
  SUCCESS: {
    source: illustrationNames.SUCCESS,
    titleText: texts.INSURANCE_SUCCESSS_TEXT,
    subText: texts.INSURANCE_SUCCESS_SUB_TEXT,
    popUpName: 'insurance Registration Success Pop Up',
  },
  FAILURE: {
    source: illustrationNames.FAILED,
    titleText: texts.INSURANCE_FAILURE_TEXT,
    subText: texts.INSURANCE_FAILURE_SUB_TEXT,
    popUpName: 'insurance Registration Failure Pop Up',
  },
} as const;

export type RegistrationOutcome = keyof typeof statusObjects;

interface InsuranceRegistrationModalProps {
  /** Missing while the registration is being sent. */
  outcome?: RegistrationOutcome;
  /** The reason why the service refused the registration. */
  reason?: string;
  onTryAgain: () => void;
  /** Runs when the owner leaves, before the home of the app opens. */
  onClose: () => void;
}

const screenName = screenNames.InsuranceFlow.RegistrationStatus;

/** Covers the screen while a registration is being sent, and then shows the result. */
export const InsuranceRegistrationModal = ({
  outcome,
  reason,
  onTryAgain,
  onClose,
}: InsuranceRegistrationModalProps) => {
  const styles = useStyles();
  const status = outcome && statusObjects[outcome];
  const isRegistered = outcome === 'SUCCESS';
  // When the dialog opens, the result isn't known yet, so the first event always says "fail". If the registration
  // succeeds, a second event says "success".
  useEffect(() => {
    const current_screen_category = isRegistered ? 'success ' : 'fail ';
    view_screen({ screenName, parameters: { current_screen_category, current_screen_name: screenName } });
  }, [isRegistered]);

  const handleBack = () => {
    const about = { popup_name: status?.popUpName, current_screen_name: screenName };
    onClose();
    click_popup_button({ parameters: { ...about, popup_button_type: 'Close Pop Up' } });
    close_popup({ parameters: about });
    navigate('App');
  };
  const back = { label: appStrings.BACK, onPress: handleBack, buttonTestID: 'insurance-status-back-btn' };
  return (
    <ZTModal
      onCloseModal={null}
      onRequestClose={() => status && handleBack()}
      wrapperStyles={styles.page}
      aria-label={status?.titleText}
    >
      <ScreenFrame>
        {status ? (
          <>
            <View style={styles.header}>
              <BackButton showBackButton screenName={screenName} testID="insurance-status" />
            </View>
            <View style={styles.news}>
              <PageHeading
                picture={<ZTIcons icon={status.source} />}
                title={status.titleText}
                text={reason ?? status.subText}
              />
            </View>
            <ScreenFoot>
              {outcome === 'FAILURE' ? (
                <>
                  <LargeButton label={appStrings.TRY_AGAIN} onPress={onTryAgain} buttonTestID="insurance-again-btn" />
                  <LargeButton {...back} isPlain />
                </>
              ) : (
                <LargeButton {...back} />
              )}
            </ScreenFoot>
          </>
        ) : (
          <ZTLoader loadingText={texts.SENDING} />
        )}
      </ScreenFrame>
    </ZTModal>
  );
};

const useStyles = createStyles((theme) => ({
  page: { alignItems: 'stretch', backgroundColor: theme.surface },
  header: { alignItems: 'flex-start', height: 56, justifyContent: 'center' },
  news: { flex: 1, justifyContent: 'center', paddingHorizontal: 14 },
}));
