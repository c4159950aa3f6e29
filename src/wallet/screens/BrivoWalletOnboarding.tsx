import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { walletOnboardingTestIds } from '@/credit/testIds';
import { WalletOnboardingTemplate } from '@/education/components/productPage/WalletOnboardingTemplate';
import { WalletPicture } from '@/wallet/components/WalletPicture';
import { introductionTexts as texts } from '@/wallet/introductionTexts';
import { HowToUseWallet, WalletFAQ, WhatIsBrivoWallet } from '@/wallet/rules/walletTopUpTexts';

const screenName = screenNames.BrivoWalletOnboarding;

/** Explains the wallet once, before the owner opens it for the first time. */
const BrivoWalletOnboarding = ({ route, navigation }: ScreenProps<'BrivoWalletOnboarding'>) => {
  const { showCTAButton = true, targetScreen = 'BrivoWalletDashboard' } = route.params;
  const onPressContinue = () => {
    click_button({
      parameters: { button_name: ButtonNames.OPEN_BRIVO_WALLET, current_screen_name: screenName },
    });
    keyValueStore.set(storageKeys.BRIVO_WALLET_ONBOARDING, true);
    navigation.replace(targetScreen, route.params);
  };
  return (
    <WalletOnboardingTemplate
      screenName={screenName}
      headerTitle={appStrings.BRIVO_WALLET}
      showBackButton
      testID={walletOnboardingTestIds.WALLET_ONBOARDING.BRIVO_WALLET}
      backgroundImage={<WalletPicture />}
      marginTop={188}
      whatIsWallet={WhatIsBrivoWallet}
      howToGetWallet={HowToUseWallet}
      faqData={WalletFAQ}
      buttonName={showCTAButton ? ButtonNames.OPEN_BRIVO_WALLET : ''}
      buttonLabel={texts.OPEN_BRIVO_WALLET}
      onPress={onPressContinue}
    />
  );
};

export default BrivoWalletOnboarding;
