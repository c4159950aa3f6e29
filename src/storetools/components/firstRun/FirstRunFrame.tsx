import type { ReactNode } from 'react';
import { click_button } from '@/analytics/events/popups';
import { setTTIStartTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { iconNames } from '@/contract/names/iconNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import type { Navigation } from '@/core/navigation';
import { useOpeningTime } from '@/storetools/components/useOpeningTime';
import { firstScreens } from '@/storetools/rules/cashManager/firstRun';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { FAIcon } from '@/ui/icons/FAIcon';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { useTheme } from '@/ui/theme/themeContext';

interface FirstRunFrameProps {
  screenName: 'CashManagerIntro' | 'CashManagerSurvey' | 'CashManagerGuide';
  fromScreen?: string;
  navigation: Navigation;
  testID: string;
  buttonTestID: string;
  buttonLabel: string;
  /** The name of the button in events, if it isn't the label. */
  buttonName?: string;
  isButtonShown?: boolean;
  isButtonDisabled?: boolean;
  /** The owner's answers on this screen. They are sent with the event of the button. */
  answers?: object;
  children: ReactNode;
}

/** The frame of the introduction screens of the cash manager. Its button replaces the screen with the next one. */
export const FirstRunFrame = ({
  screenName,
  fromScreen,
  navigation,
  testID,
  buttonTestID,
  buttonLabel,
  buttonName = buttonLabel,
  isButtonShown = true,
  isButtonDisabled = false,
  answers,
  children,
}: FirstRunFrameProps) => {
  const { colorBGTextHigh } = useTheme();
  const place = firstScreens.findIndex(([name]) => name === screenName);
  const [, seen, startKey] = firstScreens[place]!;
  useOpeningTime({ screenName, startKey, fromScreen, componentName: ttiComponentNames.CASH_MANAGER[screenName] });

  const goOn = () => {
    click_button({ parameters: { 'Button Name': buttonName, ...answers, current_screen_name: screenName } });
    keyValueStore.set(storageKeys[seen], true);
    const [screen, , nextStart] = firstScreens[place + 1]!;
    setTTIStartTime({ key: storageKeys[nextStart] });
    navigation.replace('CashManagerStack', { screen, params: { fromScreen: screenName } });
  };
  return (
    <SimpleTemplate showCartButton={false} screenName={screenName} testID={testID}>
      {children}
      {isButtonShown && (
        <ScreenFoot>
          <LargeButton
            label={buttonLabel}
            onPress={goOn}
            isDisabled={isButtonDisabled}
            rightIconComponent={<FAIcon icon={iconNames.ARROW_RIGHT} size={20} color={colorBGTextHigh} />}
            buttonTestID={buttonTestID}
          />
        </ScreenFoot>
      )}
    </SimpleTemplate>
  );
};
