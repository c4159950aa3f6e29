import { useEffect } from 'react';
import { Text } from 'react-native';
import { useEffectEvent } from 'use-effect-event';
import { click_button, close_popup, view_popup } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { envConfig } from '@/core/settings/envConfig';
import {
  isZentaroTermsLink,
  Q2L,
  Q2LF_TERMS_AND_CONDITIONS,
  ZENTARO,
  ZENTARO_TERMS_AND_CONDITIONS,
} from '@/credit/onboarding/rules/ledraOnboardingConstants';
import { onboardingTexts as texts } from '@/credit/onboardingTexts';
import { ledraScreenTestIds } from '@/credit/testIds';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { Dialog } from '@/ui/modals/Dialog';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const ids = ledraScreenTestIds.LEDRA_AGREEMENT;

interface TermsAndConditionsModalProps {
  isVisible?: boolean;
  setIsVisible?: (isVisible: boolean) => void;
  onAccept?: () => void;
  /** One of `LEDRA_ONBOARDING_SOURCES`. It names the part of the app where the owner opened the introduction. */
  source?: string;
  /** The name of the screen behind the dialog. */
  screenName?: string;
  /**
   * The time when the owner began to read the terms. The default is the time when the dialog opens. An event reports
   * how long the owner has read.
   */
  startTime?: number;
}

/** The terms of store credit. The owner must accept these terms before using store credit. */
export const TermsAndConditionsModal = ({
  isVisible = false,
  setIsVisible = () => {},
  onAccept,
  source = '',
  screenName = '',
  startTime,
}: TermsAndConditionsModalProps) => {
  const styles = useStyles();
  const report = useEffectEvent(() => {
    const parameters = { popup_name: popUpNames.LEDRA_TERMS_CONDITIONS, previous_screen_name: screenName };
    const shownAt = startTime ?? getCurrentTime();
    view_popup({ parameters });
    return () => close_popup({ parameters: { ...parameters, timeSpent: getCurrentTime() - shownAt } });
  });
  useEffect(() => (isVisible ? report() : undefined), [isVisible]);

  const openTerms = (company: string) => {
    const button_name = `${LEDRA_REBRANDING.Ledra}${company}`;
    click_button({ parameters: { button_name, current_screen_name: screenName } });
    setIsVisible(false);
    const redirectTo = isZentaroTermsLink(company) ? ZENTARO_TERMS_AND_CONDITIONS : Q2LF_TERMS_AND_CONDITIONS;
    navigate('LedraStack', { screen: 'LedraUserAgreement', params: { source, redirectTo, setModal: setIsVisible } });
  };
  const link = (company: string, name: string) => (
    <Text
      style={styles.link}
      onPress={() => openTerms(company)}
      accessibilityRole="link"
      {...getID(`terms-${company}`)}
    >
      {`${name} ${appStrings.TERMS_AND_CONDITIONS}`}
    </Text>
  );
  const cancel = () => {
    click_button({ parameters: { button_name: ButtonNames.Cancel, current_screen_name: screenName } });
    setIsVisible(false);
  };
  return (
    <Dialog
      isDark
      isVisible={isVisible}
      onCloseModal={null}
      onRequestClose={cancel}
      picture={<ZTIcons icon={illustrationNames.PAPER_DOCUMENTS} />}
      title={texts.LEDRA_USER_AGREEMENT_TITLE}
      primary={{ label: texts.AGREE_AND_CONTINUE, onPress: onAccept, buttonTestID: ButtonNames.AGREE_AND_CONTINUE }}
      secondary={{ label: appStrings.CANCEL, onPress: cancel, buttonTestID: ButtonNames.Cancel }}
      testID={ids.LEDRA_AGREEMENT}
    >
      <Text style={styles.text} {...getID(ids.SUBTITLE)}>
        {`${texts.LEDRA_USER_AGREEMENT_SUBTITLE} `}
        {link(ZENTARO, envConfig.ZENTARO_ENTERPRISE_INC)}
        {texts.AT}
        {link(Q2L, envConfig.Q2L_FINANCIAL_INC)}
      </Text>
    </Dialog>
  );
};

const useStyles = createStyles((theme) => ({
  text: { ...Typography.regularText, ...TextSize.text, textAlign: 'center', color: theme.textMid },
  link: { ...Typography.boldText, textDecorationLine: 'underline', color: theme.textPrimary },
}));
