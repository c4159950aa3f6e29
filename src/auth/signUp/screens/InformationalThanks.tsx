import { useRef, useState } from 'react';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { SignUpModal } from '@/auth/signUp/components/SignUpModal';
import { signUpTexts as texts } from '@/auth/signUpTexts';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

const screenName = screenNames.SignUpFlow.InformationalThanksScreen;

/** Thanks the owner of a business that isn't served yet. The sign-up ends here. */
const InformationalThanks = ({ route, navigation }: ScreenProps<'InformationalThanks'>) => {
  const { surface } = useTheme();
  const [isVisible, setVisibility] = useState(true);
  useBackHandler({ onPressBack: () => navigation.navigate('GetStartedScreen') });
  useViewComponentTTI({
    predicate: true,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.INFORMATIONAL_THANKS_SCREEN.infromationalThanksScreen,
    screenName,
    startTime: route.params.ttiTimeStart,
  });
  return (
    <SimpleTemplate showHeader={false} screenName={screenName} backgroundColor={surface}>
      <SignUpModal
        isVisible={isVisible}
        setVisibility={setVisibility}
        title={texts.SALAMAT_SA_PAG_SAGOT}
        subtitle={texts.ASAHAN_NA_MAUUNA_KAYO}
        note={texts.MANATILING_UPDATED_SA_ZENTARO}
        screenName={screenName}
      />
    </SimpleTemplate>
  );
};

export default InformationalThanks;
