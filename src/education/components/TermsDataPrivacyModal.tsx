import { memo, useCallback, useEffect, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { click_popup_button, close_popup, view_popup } from '@/analytics/events/popups';
import { accept_terms_and_conditions } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { signUpConstants } from '@/auth/signUp/rules/signUpConstants';
import { popUpNames } from '@/contract/names/analyticsNames';
import { keyValueStore } from '@/core/keyValueStore';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { useAuthContext } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { isNonEnglish } from '@/core/texts';
import { type PolicyRun, termsPrivacyTexts } from '@/education/rules/termsPrivacyTexts';
import { openLink } from '@/platform/links/openLink';
import { LargeButton } from '@/ui/buttons/LargeButton';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { type BottomSheetRef, closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface TermsDataPrivacyModalProps {
  /** The name of the screen in events. Without it, no event reports that the dialog has opened. */
  screenName?: string;
  bottomSheetRef: React.RefObject<BottomSheet | null>;
}

const { PRIMARY_BTN, SECONDARY_BTN, TEXT_COPIES } = (isNonEnglish() ? termsPrivacyTexts : signUpConstants)
  .TERMS_PRIVACY_POPUP_MAIN;
const delay = 1500;

/**
 * Asks a signed-out owner to accept the policies. It opens by itself if the owner hasn't accepted them yet, and closes
 * after the owner has accepted them.
 */
export const TermsDataPrivacyModal = memo(({ screenName = '', bottomSheetRef }: TermsDataPrivacyModalProps) => {
  const styles = useStyles();
  const { isTermsAccepted, termsAccepted } = useAuthContext();
  const focusedAt = useRef(0);
  const parameters = { popup_name: popUpNames.AppPolicies, current_screen_name: screenName };
  const sheet: BottomSheetRef = bottomSheetRef;

  useScreenFocusEffect(
    useCallback(() => {
      focusedAt.current = getCurrentTime();
    }, []),
  );

  useEffect(() => {
    if (isTermsAccepted) return closeBottomSheetByRef(sheet, delay);
    if (screenName) view_popup({ parameters });
    showBottomSheetByRef(sheet, delay);
  }, [isTermsAccepted]);

  const reportPress = (name: string) => click_popup_button({ parameters: { 'Button Name': name, ...parameters } });

  const agree = () => {
    accept_terms_and_conditions({
      parameters: {
        time_spent: getCurrentTime() - focusedAt.current,
        presented_terms_and_conditions: 'Mobile Application End User Agreement',
        current_screen_name: screenName,
      },
    });
    reportPress(PRIMARY_BTN.label);
    keyValueStore.set(envConfig.IS_TERMS_ACCEPTED, 'TRUE');
    termsAccepted();
  };

  const dismiss = () => {
    close_popup({ parameters });
    closeBottomSheetByRef(sheet, delay);
  };

  const renderRun = ({ text, URL, REDIRECTION_URL }: PolicyRun) =>
    URL && REDIRECTION_URL ? (
      <Text
        key={text}
        style={styles.link}
        accessibilityRole="link"
        onPress={() => {
          reportPress(URL);
          openLink(REDIRECTION_URL);
        }}
        {...getID(`terms-data-privacy-modal-link-${URL}`)}
      >
        {text}
      </Text>
    ) : (
      text
    );

  return (
    <ZTBottomSheet isBare ref={bottomSheetRef} maxHeight={600} onBackgroundClose={dismiss}>
      <View style={styles.content}>
        <Text style={styles.title}>{TEXT_COPIES.title}</Text>
        <ScrollView contentContainerStyle={styles.texts}>
          <Text style={styles.text}>
            {TEXT_COPIES.data_consent_prefix}
            <Text style={styles.strong}>{TEXT_COPIES.data_consent}</Text>
            {TEXT_COPIES.data_consent_suffix}
          </Text>
          <Text style={styles.strong}>{TEXT_COPIES.privacy_title}</Text>
          <Text style={styles.text}>{TEXT_COPIES.instructions.map(renderRun)}</Text>
        </ScrollView>
        <LargeButton label={PRIMARY_BTN.label} onPress={agree} buttonTestID="terms-data-privacy-modal-agree-btn" />
        <LargeButton
          isPlain
          label={SECONDARY_BTN.label}
          onPress={() => {
            reportPress(SECONDARY_BTN.label);
            dismiss();
          }}
          buttonTestID="terms-data-privacy-modal-cancel-btn"
        />
      </View>
    </ZTBottomSheet>
  );
});

const useStyles = createStyles((theme) => {
  const text = { ...Typography.regularText, ...TextSize.text, color: theme.textMid };
  const strong = { ...text, ...Typography.boldText, fontSize: 13, color: theme.textHigh };
  return {
    content: { flex: 1, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 8 },
    title: { ...Typography.boldText, ...TextSize.header, textAlign: 'center', color: theme.textHigh },
    texts: { gap: 12, paddingVertical: 12 },
    text,
    strong,
    link: { ...strong, color: theme.primaryBase, textDecorationLine: 'underline' },
  };
});
