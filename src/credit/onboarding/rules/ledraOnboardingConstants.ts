import { LEDRA_ONBOARDING_SOURCES } from '@/contract/credit';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { helpAddress } from '@/core/settings/helpAddress';
import { lineTexts } from '@/credit/lineTexts';
import { onboardingTexts as texts } from '@/credit/onboardingTexts';
import { LedraNotEnabledTestimonals } from '@/credit/rules/content/notEnabled';
import {
  HowItWorks,
  HowToGetLedra,
  HowToUseLedra,
  LedraEnabledTestimonals,
  LedraFAQ,
  LoanDetails,
  VudarurBenefits,
  WhatIsLedra,
} from '@/credit/rules/content/onboarding';
import { walletOnboardingTestIds } from '@/credit/testIds';
import type { LimitInfo, ProductPage } from '@/education/rules/productSections';

const ids = walletOnboardingTestIds.WALLET_ONBOARDING;

export const ZENTARO_TERMS_AND_CONDITIONS = helpAddress('ZENTARO_TERMS_AND_CONDITIONS');
export const Q2LF_TERMS_AND_CONDITIONS = helpAddress('Q2LF_TERMS_AND_CONDITIONS');

/** The ids of the two companies whose terms the owner accepts: the maker of the app, and the lender. */
export const ZENTARO = 'ZTW';
export const Q2L = 'Q2LF';
export const isZentaroTermsLink = (company: string) => company === ZENTARO;

/** The name of the page's button in events, and the label of the button. */
const button = (name: 'ACTIVATE_LEDRA' | 'APPLY_FOR_LEDRA' | 'ORDER_MORE_TO_UNLOCK_LEDRA', label: string) => ({
  buttonName: ButtonNames[name],
  buttonLabel: label,
});

interface Page {
  /** Despite its name, this is true in each edition of the app where stores can apply for credit. */
  isBrivoApp?: boolean;
  showCTAButton?: boolean;
  ledraInfo?: LimitInfo;
  ledraOnBoardingSource?: string;
}

/**
 * The content of the page that explains store credit. It depends on where the page was opened, and on whether the store
 * has credit.
 */
export const getLedraOnboardingProps = ({
  isBrivoApp = false,
  showCTAButton = true,
  ledraInfo = {},
  ledraOnBoardingSource = '',
}: Page): ProductPage => {
  const { isLedraEnabled, vudarurEnabled, vudarurLimit } = ledraInfo;
  const enabled = {
    screenName: screenNames.EnabledLedraOnboarding,
    testID: ids.LEDRA_ENABLED,
    marginTop: 164,
    userTestimonals: LedraEnabledTestimonals,
    faqData: LedraFAQ(true),
    limitInfo: ledraInfo,
  };
  const notEnabled = {
    screenName: screenNames.NotEnabledLedraOnboarding,
    testID: ids.LEDRA_NOT_ENABLED,
    marginTop: 60,
    userTestimonals: LedraEnabledTestimonals,
  };

  if (ledraOnBoardingSource === LEDRA_ONBOARDING_SOURCES.BORROW) {
    const stock = { vudarurBenefits: VudarurBenefits, loanDetails: LoanDetails(vudarurLimit), howItWorks: HowItWorks };
    return isLedraEnabled && vudarurEnabled
      ? {
          ...enabled,
          ...stock,
          showDuridu: false,
          headerTitle: texts.ACTIVATE_LEDRA_VUDARUR,
          ...button('ACTIVATE_LEDRA', texts.ACTIVATE_LEDRA_NOW),
        }
      : {
          ...notEnabled,
          ...stock,
          height: 150,
          headerTitle: lineTexts.LEDRA_VUDARUR,
          ...button('APPLY_FOR_LEDRA', texts.APPLY_FOR_LEDRA),
        };
  }

  const learn = { headerTitle: `${texts.LEARN_ABOUT} ${LEDRA_REBRANDING.Ledra}` };
  if (isLedraEnabled) {
    const activate = { headerTitle: texts.ACTIVATE_LEDRA_NOW, ...button('ACTIVATE_LEDRA', texts.ACTIVATE_LEDRA_NOW) };
    return {
      ...enabled,
      whatIsWallet: WhatIsLedra(true),
      howToUseWallet: HowToUseLedra,
      ...(showCTAButton ? activate : learn),
    };
  }
  const apply = {
    headerTitle: texts.LEDRA_BUY_NOW_PAY_LATER,
    ...(isBrivoApp
      ? button('APPLY_FOR_LEDRA', texts.APPLY_FOR_LEDRA)
      : button('ORDER_MORE_TO_UNLOCK_LEDRA', texts.ORDER_MORE_TO_UNLOCK_LEDRA)),
  };
  return {
    ...notEnabled,
    marginTop: 164,
    whatIsWallet: WhatIsLedra(),
    howToGetWallet: HowToGetLedra,
    userTestimonals: LedraNotEnabledTestimonals,
    faqData: LedraFAQ(),
    ...(showCTAButton ? apply : learn),
  };
};
