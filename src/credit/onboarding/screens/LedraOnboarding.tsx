import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import { ButtonNames } from '@/contract/names/buttonNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { ScreenProps } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { productNames } from '@/core/productNames';
import { isCrumbo, isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { AllRequirementsSubmittedModal } from '@/credit/onboarding/components/AllRequirementsSubmittedModal';
import { TermsAndConditionsModal } from '@/credit/onboarding/components/TermsAndConditionsModal';
import { UnlockLedraConfirmationModal } from '@/credit/onboarding/components/UnlockLedraConfirmationModal';
import { applicationStep } from '@/credit/onboarding/rules/application';
import { getLedraOnboardingProps } from '@/credit/onboarding/rules/ledraOnboardingConstants';
import { useCreditStanding } from '@/credit/requests/useCreditStanding';
import { checkIsLedraAvailable } from '@/credit/rules/creditStanding';
import { texts as creditTexts } from '@/credit/texts';
import { WalletOnboardingTemplate } from '@/education/components/productPage/WalletOnboardingTemplate';
import { useGetStoreOtherInfo } from '@/profile/requests/ledraProfile';
import { isActive } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { RequestFailure } from '@/services/requests/requestFailure';
import { tellFailure } from '@/services/requests/tellFailure';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { ZTLoader } from '@/ui/loaders/ZTLoader';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';

const { WALLET_BAR, PAYMENT, ORDER_HOME, PAY_SUPPLIER, BORROW } = LEDRA_ONBOARDING_SOURCES;

/** Explains store credit. If the store already has credit, the owner can accept the terms here and start to use it. */
const LedraOnboarding = ({ route: { params }, navigation }: ScreenProps<'LedraOnboarding'>) => {
  const {
    ledraOnBoardingSource: source = WALLET_BAR,
    isLedraVisible = true,
    showCTAButton = true,
    isFromBottomTabs,
    showBackButton,
  } = params;
  const { creditServices, loading, hasFailed, reload } = useCreditStanding();
  const { FMCG } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const available = checkIsLedraAvailable({ creditServices });
  const ledraInfo = {
    ...available,
    isLedraEnabled: isLedraVisible && available.isLedraEnabled,
    loading,
  };
  const page = getLedraOnboardingProps({
    showCTAButton,
    ledraInfo,
    ledraOnBoardingSource: source,
    isBrivoApp: envConfig.LEDRA_PROFILE_UPGRADE,
  });
  const { screenName } = page;

  const { getLedraProfileCompletionStatus, loading: isAsking } = useGetStoreOtherInfo();
  const [shown, setShown] = useState<'terms' | 'review' | 'requirements'>();
  const setter = (popup: typeof shown) => (isShown: boolean) => setShown(isShown ? popup : undefined);
  const markActivated = () => keyValueStore.set(storageKeys.LEDRA_ON_BOARDING, true);

  const apply = async () => {
    if (isAsking) return;
    const { data, error } = await getLedraProfileCompletionStatus();
    if (!navigation.isFocused()) return;
    if (error) return tellFailure(error);
    const step = applicationStep(data.response);
    if (!step) return tellFailure(new RequestFailure({}));
    if (step !== 'dashboard') return setShown(step);
    navigate('MyLedraStack', {
      screen: 'MyLedraDashBoard',
      params: { previousScreenName: screenName, ttiTimeStart: getCurrentTime() },
    });
  };
  const onPress = () => {
    click_button({ parameters: { button_name: page.buttonName, current_screen_name: screenName } });
    if (ledraInfo.isLedraEnabled) return setShown('terms');
    if (envConfig.LEDRA_PROFILE_UPGRADE) return apply();
    const canOrder = isActive(FMCG);
    if (!isCrumbo() && !isNuro() && !canOrder) return navigate('Products', { screen: 'EserveUnserviceableScreen' });
    markActivated();
    navigation.goBack();
    if (!isCrumbo() && !isNuro()) navigateToBuyLandingPage();
  };

  const onAccept = () => {
    click_button({ parameters: { button_name: ButtonNames.AGREE_AND_CONTINUE, current_screen_name: screenName } });
    setShown(undefined);
    markActivated();
    navigation.goBack();
    const opened = { ttiTimeStart: getCurrentTime(), onBoarded: true };
    if (source === PAYMENT) return navigate('PaymentDetailsStack', { screen: 'PaymentDetails', params: opened });
    if (source === ORDER_HOME) return navigate('Cart', { screen: 'OrderHome', params: opened });
    if (source === PAY_SUPPLIER) return navigate('BillersStack', { screen: 'PaySuppliersHome', params: opened });
    const from = source === BORROW ? { isFromBottomTabs, showBackButton } : { previousScreenName: screenName };
    navigate('MyLedraStack', { screen: 'MyLedraDashBoard', params: { ...opened, ...from } });
  };

  // Loading has failed, so don't offer credit. The store may already have it.
  if (hasFailed && page.buttonName) {
    return (
      <SimpleTemplate headerTitle={productNames.Ledra} screenName={screenName} showCartButton={false}>
        <View style={styles.notice}>
          <LoadFailed text={creditTexts.FAILED_TO_FETCH_CREDIT} onTryAgain={reload} />
        </View>
      </SimpleTemplate>
    );
  }
  return (
    <WalletOnboardingTemplate
      {...page}
      showBackButton
      backgroundImage={<ZTIcons icon={illustrationNames.VUDARUR} width={140} height={140} />}
      onPress={onPress}
    >
      {(loading || isAsking) && (
        <View style={StyleSheet.absoluteFill}>
          <ZTLoader loadingText="" />
        </View>
      )}
      <UnlockLedraConfirmationModal
        showCompleteRequirementsModal={shown === 'requirements'}
        setShowModal={setter('requirements')}
      />
      <AllRequirementsSubmittedModal isVisible={shown === 'review'} setIsVisible={setter('review')} />
      <TermsAndConditionsModal
        isVisible={shown === 'terms'}
        setIsVisible={setter('terms')}
        onAccept={onAccept}
        source={source}
        screenName={screenName}
      />
    </WalletOnboardingTemplate>
  );
};

export default LedraOnboarding;

const styles = StyleSheet.create({ notice: { paddingHorizontal: 14 } });
