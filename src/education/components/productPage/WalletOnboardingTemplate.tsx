import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { isEmpty } from '@/core/values/isEmpty';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { ProductPage } from '@/education/rules/productSections';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { HowItWorks } from './HowItWorks';
import { HowToObtainWallet } from './HowToObtainWallet';
import { HowToUseWallet } from './HowToUseWallet';
import { LimitsContainer } from './LimitsContainer';
import { LoanDetails } from './LoanDetails';
import { UserTestimonals } from './UserTestimonals';
import { VudarurBenefits } from './VudarurBenefits';
import { WalletFAQ } from './WalletFAQ';
import { WhatIsWallet } from './WhatIsWallet';

interface WalletOnboardingTemplateProps extends ProductPage {
  showBackButton?: boolean;
  /** Despite its name, this is a picture in front of the coloured area at the top. */
  backgroundImage?: ReactNode;
  onPress?: () => void;
  /** A loader and pop-ups, which cover the page. */
  children?: ReactNode;
}

/**
 * The page that explains the wallet or store credit to an owner who hasn't used it yet. The page has only the sections
 * whose content it gets.
 */
export const WalletOnboardingTemplate = ({
  screenName,
  headerTitle,
  testID,
  showBackButton = false,
  backgroundImage,
  height = 340,
  marginTop,
  limitInfo,
  showDuridu,
  whatIsWallet,
  vudarurBenefits,
  loanDetails,
  howItWorks,
  howToGetWallet,
  howToUseWallet,
  userTestimonals = [],
  faqData,
  buttonName = '',
  buttonLabel = buttonName,
  onPress,
  children,
}: WalletOnboardingTemplateProps) => {
  const styles = useStyles();
  return (
    <SimpleTemplate
      screenName={screenName}
      headerTitle={headerTitle}
      showBackButton={showBackButton}
      testID={testID}
      customLeftHeader={showBackButton}
      showCartButton={false}
      backgroundColor={styles.surface.backgroundColor}
    >
      {/* A loader covers only the content below the header, so that the owner can still go back. */}
      <View style={styles.page}>
        <ScrollView style={styles.body} contentContainerStyle={styles.blocks} {...getID(testID)}>
          <View style={styles.surface} {...getID(testID + walletOnboardingTestIds.WALLET_ONBOARDING.BACKGROUND_IMAGE)}>
            <LinearGradient
              colors={[styles.band.color, styles.band.color, styles.surface.backgroundColor]}
              locations={[0, 0.55, 1]}
              style={{ height }}
            >
              <View style={[styles.picture, { height: height - marginTop }]}>{backgroundImage}</View>
            </LinearGradient>
            <View style={[styles.first, { marginTop: -marginTop }]}>
              {limitInfo && !isEmpty(limitInfo) ? (
                <LimitsContainer limitInfo={limitInfo} showDuridu={showDuridu} screenName={screenName} />
              ) : null}
              {whatIsWallet && !isEmpty(whatIsWallet) ? (
                <WhatIsWallet {...whatIsWallet} limitInfo={limitInfo} screenName={screenName} />
              ) : null}
              {vudarurBenefits && !isEmpty(vudarurBenefits) ? (
                <VudarurBenefits {...vudarurBenefits} screenName={screenName} />
              ) : null}
            </View>
          </View>
          {loanDetails && !isEmpty(loanDetails) ? <LoanDetails {...loanDetails} /> : null}
          {howItWorks && !isEmpty(howItWorks) ? <HowItWorks {...howItWorks} /> : null}
          {howToGetWallet && !isEmpty(howToGetWallet) ? <HowToObtainWallet {...howToGetWallet} /> : null}
          {howToUseWallet && !isEmpty(howToUseWallet) ? (
            <HowToUseWallet {...howToUseWallet} collectionDay={limitInfo?.collectionDay} loading={limitInfo?.loading} />
          ) : null}
          {userTestimonals.length ? <UserTestimonals testimonials={userTestimonals} /> : null}
          {faqData && !isEmpty(faqData) ? <WalletFAQ {...faqData} screenName={screenName} /> : null}
        </ScrollView>
        {buttonName ? (
          <ScreenFoot>
            <LargeButton label={buttonLabel} onPress={onPress} buttonTestID={`${testID}-${buttonName}`} />
          </ScreenFoot>
        ) : null}
        {children}
      </View>
    </SimpleTemplate>
  );
};

const useStyles = createStyles((theme) => ({
  surface: { backgroundColor: theme.surface },
  page: { flex: 1 },
  body: { flex: 1, backgroundColor: theme.backgroundColor },
  blocks: { gap: 8 },
  band: { color: theme.accentDark },
  picture: { alignItems: 'center', justifyContent: 'center' },
  first: { gap: 8, paddingHorizontal: 14, paddingBottom: 16 },
}));
