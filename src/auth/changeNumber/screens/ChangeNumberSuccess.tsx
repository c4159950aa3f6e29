import { useCallback } from 'react';
import { click_button } from '@/analytics/events/popups';
import { view_screen } from '@/analytics/screenHistory';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { MessageScreen } from '@/auth/components/MessageScreen';
import { signInTexts } from '@/auth/signInTexts';
import { testIds } from '@/auth/testIds';
import { ButtonNames } from '@/contract/names/buttonNames';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useScreenFocusEffect } from '@/core/screenFocus';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

const current_screen_name = screenNames.ChangeMobileNumberStatusActivity;

/** Tells the owner that the account has its new number, and leads to the sign-in. */
const ChangeNumberSuccess = ({ navigation }: ScreenProps<'ChangeNumberSuccess'>) => {
  useScreenFocusEffect(
    useCallback(
      () =>
        view_screen({
          screenName: current_screen_name,
          parameters: { current_screen_category: 'Success', current_screen_name },
        }),
      [],
    ),
  );

  const signInAgain = (button_name: string) => () => {
    click_button({ parameters: { button_name, current_screen_name } });
    navigation.navigate('SignIn');
  };

  return (
    <MessageScreen
      screenName="ChangeNumberSuccess"
      iconName={iconNames.CLOSE}
      onPressBack={signInAgain(ButtonNames.X)}
      image={illustrationNames.SUCCESS}
      heading={texts.NAPALITAN_NA_ANG_NUMBER}
      getDescription={() => texts.MAG_LOGIN_GAMIT_ANG_BAGONG_NUMBER}
      footer={
        <LargeButton
          label={signInTexts.LOG_IN}
          onPress={signInAgain(ButtonNames.LOG_IN_ALT)}
          buttonTestID={testIds.NEW_NUMBER_SCREEN.LOG_IN_BUTTON}
        />
      }
    />
  );
};

export default ChangeNumberSuccess;
