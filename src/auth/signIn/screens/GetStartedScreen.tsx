import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { start_sign_up, useStartLogin } from '@/analytics/events/signIn';
import { getCurrentTime } from '@/analytics/timing';
import { useTermsGate } from '@/auth/signIn/components/useTermsGate';
import { type LandingAsset, useGetLandingPageAssets } from '@/auth/signIn/requests/useGetLandingPageAssets';
import { signInTexts as texts } from '@/auth/signInTexts';
import { testIds } from '@/auth/testIds';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { isCrumbo } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { ReasonsToBelieve } from '@/education/components/ReasonsToBelieve';
import { TermsDataPrivacyModal } from '@/education/components/TermsDataPrivacyModal';
import { landingWords } from '@/education/rules/landingWords';
import { exitApp } from '@/platform/device/backButton';
import { log } from '@/platform/vendors/crashReports';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { WordMark } from '@/ui/components/WordMark';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';

const current_screen_name = screenNames.GetStartedActivity;
const { GET_STARTED_SCREEN, CREATE_ACCOUNT, LOG_IN } = testIds.GET_STARTED;

/** The first screen for owners who aren't signed in. */
const GetStartedScreen = ({ navigation }: ScreenProps<'GetStartedScreen'>) => {
  const theme = useTheme();
  const [reasonsToBelive, setReasonsToBelive] = useState<readonly LandingAsset[]>([]);
  const [imageIndex, setImageIndex] = useState(0);
  const { getLandingPageAssets } = useGetLandingPageAssets({ onCompleted: setReasonsToBelive });
  const { runEventStartLogin } = useStartLogin();
  const { termsSheet, handleIsTermsPrivacyChecked } = useTermsGate();
  useBackHandler({ onPressBack: exitApp });
  useEffect(() => void getLandingPageAssets(), []);

  const createAccount = () => {
    const route = !isCrumbo() && envConfig.IS_NEW_INTRO_SCREEN ? 'SelfSignupGetStarted' : 'SelfSignUp';
    start_sign_up({ parameters: { current_screen_name } });
    navigation.navigate(route, { ttiTimeStart: getCurrentTime(), reasonsToBelive });
  };

  const logIn = () => {
    log('Get Started Button');
    runEventStartLogin({ is_existing_zentaro_member: 'false', current_screen_name });
    navigation.navigate('SignIn');
  };

  const renderTop = () => {
    const [firstAsset] = reasonsToBelive;
    if (isCrumbo() || !firstAsset) return <WordMark size={56} />;
    if (envConfig.IS_NEW_INTRO_SCREEN) {
      return (
        <Image
          source={{ uri: firstAsset.url }}
          style={StyleSheet.absoluteFill}
          resizeMode="contain"
          accessibilityLabel={landingWords(firstAsset.key)}
        />
      );
    }
    return (
      <View style={StyleSheet.absoluteFill}>
        <ReasonsToBelieve
          reasonsToBelive={reasonsToBelive}
          imageIndex={imageIndex}
          setImageIndex={setImageIndex}
          customPaginationStyle={styles.dots}
        />
      </View>
    );
  };

  const background = isCrumbo() ? theme.surface : theme.reasonsToBeliveBackgroundColor;
  return (
    <SimpleTemplate showHeader={false} screenName={current_screen_name} backgroundColor={background}>
      <View style={styles.screen} {...getID(GET_STARTED_SCREEN)}>
        {renderTop()}
        <View style={[styles.buttons, { backgroundColor: background }]}>
          <LargeButton
            label={texts.GUMAWA_NG_ACCOUNT}
            iconComponent={
              <FAIcon icon={iconNames.USER_PLUS} size={20} color={theme.reasonsToBelivePrimaryButtonTextColor} />
            }
            onPress={() => handleIsTermsPrivacyChecked(createAccount)}
            buttonStyles={{ backgroundColor: theme.reasonsToBelivePrimaryButtonBackgroundColor }}
            textStyles={{ color: theme.reasonsToBelivePrimaryButtonTextColor }}
            buttonTestID={CREATE_ACCOUNT}
          />
          <LargeButton
            label={texts.LOG_IN}
            onPress={() => handleIsTermsPrivacyChecked(logIn)}
            buttonStyles={{ backgroundColor: background }}
            textStyles={{ color: theme.reasonsToBeliveSecondaryButtonTextColor }}
            buttonTestID={LOG_IN}
          />
        </View>
      </View>
      <TermsDataPrivacyModal screenName={current_screen_name} bottomSheetRef={termsSheet} />
    </SimpleTemplate>
  );
};

export default GetStartedScreen;

const styles = {
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  /** The dots are just above the buttons. */
  dots: { bottom: 160 },
  buttons: { position: 'absolute', bottom: 0, width: '100%', padding: 20, gap: 8 },
} as const;
