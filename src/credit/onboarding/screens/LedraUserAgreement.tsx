import { useState } from 'react';
import { View } from 'react-native';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { ZENTARO_TERMS_AND_CONDITIONS } from '@/credit/onboarding/rules/ledraOnboardingConstants';
import { onboardingTexts as texts } from '@/credit/onboardingTexts';
import { ledraScreenTestIds } from '@/credit/testIds';
import { WebView } from '@/platform/views/webView';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/themeContext';

const ids = ledraScreenTestIds.LEDRA_AGREEMENT;

/** A script for the web page. It removes the page's padding, because a phone has no room for it. */
const withoutPadding = `for (const part of document.getElementById('page-content')?.children ?? []) part.style.padding = 0; true`;

/** The terms of one of the companies behind store credit. The back button returns to the dialog for accepting them. */
const LedraUserAgreement = ({ route: { params }, navigation }: ScreenProps<'LedraUserAgreement'>) => {
  const { redirectTo = ZENTARO_TERMS_AND_CONDITIONS, setModal } = params;
  const { primaryBase, surface, textHigh } = useTheme();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const goBack = () => {
    if (setModal) setTimeout(() => setModal(true));
    navigation.goBack();
  };
  return (
    <SimpleTemplate
      headerTitle={texts.LEDRA_USER_AGREEMENT_TITLE}
      screenName={screenNames.LedraUserAgreement}
      showCartButton={false}
      backgroundColor={surface}
      customStyles={{ buttonColor: primaryBase, backgroundColor: surface, textColor: textHigh }}
      onPressBack={goBack}
      testID={ids.LEDRA_AGREEMENT}
    >
      <View style={styles.page} {...getID(ids.WEB_VIEW)}>
        {state === 'failed' ? (
          <LoadFailed text={texts.TERMS_NOT_LOADED} onTryAgain={() => setState('loading')} />
        ) : (
          <WebView
            address={redirectTo}
            script={withoutPadding}
            onLoad={() => setState('loaded')}
            onLoadFailed={() => setState('failed')}
            style={styles.page}
          />
        )}
      </View>
      <ScreenFoot>
        <LargeButton
          label={setModal ? texts.GO_BACK_TO_AGREE : appStrings.BACK}
          onPress={goBack}
          buttonTestID={ids.GO_BACK_TO_AGREE}
        />
      </ScreenFoot>
      <LoadingModal show={state === 'loading'} message={appStrings.LOADING_MESSAGE} onCloseModal={goBack} />
    </SimpleTemplate>
  );
};

export default LedraUserAgreement;

const styles = { page: { flex: 1 } };
