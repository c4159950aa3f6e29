import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import {
  BrivoLoansBenefits,
  LedraNotEnabledTestimonals,
  SimpleRequirements,
  WhatIsLedraVudarur,
} from '@/credit/rules/content/notEnabled';
import { walletOnboardingTestIds } from '@/credit/testIds';
import { WalletOnboardingTemplate } from '@/education/components/productPage/WalletOnboardingTemplate';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { useTheme } from '@/ui/theme/themeContext';

/** Explains borrowing to a store that can't borrow yet. */
const BrivoLoansOnboarding = ({ route: { params } }: ScreenProps<'BrivoLoansOnboarding'>) => (
  <WalletOnboardingTemplate
    screenName={screenNames.LoanCenter}
    testID={walletOnboardingTestIds.WALLET_ONBOARDING.LOAN_CENTER_NOT_ENABLED}
    headerTitle={appStrings.BORROW}
    showBackButton={params.showBackButton}
    backgroundImage={<ZTIcons icon={illustrationNames.VUDARUR} width={140} height={140} />}
    height={300}
    marginTop={130}
    whatIsWallet={WhatIsLedraVudarur}
    vudarurBenefits={BrivoLoansBenefits}
    howItWorks={{ ...SimpleRequirements, backgroundColor: useTheme().surface }}
    userTestimonals={LedraNotEnabledTestimonals}
  />
);

export default BrivoLoansOnboarding;
