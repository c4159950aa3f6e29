import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { hotlineNumber } from '@/core/hotline';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { helpAddress } from '@/core/settings/helpAddress';
import { getShortPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { onboardingTexts as texts } from '@/credit/onboardingTexts';
import { ledraIcons } from '@/credit/rules/ledraIcons';
import type {
  BenefitsSection,
  FAQSection,
  HowItWorksSection,
  HowToGetSection,
  HowToUseSection,
  LoanDetailsSection,
  Testimonial,
  WhatIsSection,
} from '@/education/rules/productSections';

// The content of the pages that explain store credit.

const { Ledra } = LEDRA_REBRANDING;

export const LedraFAQ = (hasHotline = false): FAQSection => ({
  title: texts.HAVE_ADDITIONAL_QUESTIONS,
  sections: [
    {
      label: `${texts.LEARN_MORE_ABOUT} ${Ledra}`,
      icon: ledraIcons.QUESTION_MARK,
      type: 'LearnLedra',
      navigateParams: {
        urlToNavigate: helpAddress('LEDRA_ONBOARDING'),
        faIconLeft: iconNames.ARROW_LEFT,
        headerText: `${texts.LEARN_ABOUT} ${Ledra}`,
      },
    },
    ...(hasHotline
      ? [{ label: texts.CALL_LEDRA_HOTLINE, description: hotlineNumber, icon: ledraIcons.PHONE, type: 'HotlineLedra' }]
      : []),
  ],
});

export const WhatIsLedra = (showsAll = false): WhatIsSection => ({
  title: texts.WHAT_IS_LEDRA,
  sections: [
    { description: texts.EXTRA_FUND_TO_PAY, image: iconNames.CART_SHOPPING },
    { description: texts.NO_LOCK_FOR_CAPITAL, image: iconNames.PESO_SIGN },
    ...(showsAll
      ? [
          { description: texts.CONVENIENT_PAYMENT_METHODS, image: iconNames.BUILDING_COLUMNS },
          { description: texts.PAY_ON_TIME, image: iconNames.CALENDAR },
        ]
      : []),
  ],
});

export const LoanDetails = (limit: unknown): LoanDetailsSection => ({
  title: texts.LOAN_DETAILS,
  sections: [
    {
      label: texts.CREDIT_LIMIT,
      description: toNumber(limit) > 0 ? getShortPesos(limit) : texts.UP_TO_50000,
    },
    { label: texts.REPAYMENT_TERMS, description: texts.SEVEN_OR_14_DAYS },
    { label: appStrings.PROCESSING_FEE, description: texts.TWO_9_9_FOR_7_DAYS },
    { label: texts.DISBURSEMENT, description: texts.PAY_DIRECTLY_TO_SUPPLIERS_VIA_QR_PH },
  ],
});

export const VudarurBenefits: BenefitsSection = {
  sections: [
    { label: texts.MORE_GOODS, description: texts.MORE_GOODS_TEXT, image: iconNames.CART_SHOPPING },
    { label: texts.NO_COLLATERAL, description: texts.NO_COLLATERAL_TEXT, image: iconNames.STORE },
  ],
};

export const HowItWorks: HowItWorksSection = {
  title: texts.HOW_IT_WORKS,
  showSteps: true,
  sections: [
    { label: texts.STEP_ORDER, description: texts.STEP_ORDER_TEXT },
    { label: texts.STEP_SELL, description: texts.STEP_SELL_TEXT },
    { label: texts.STEP_PAY, description: texts.STEP_PAY_TEXT },
  ],
};

export const HowToUseLedra: HowToUseSection = {
  title: texts.HOW_TO_USE,
  sections: [
    { id: 1, label: texts.USE_CHOOSE, description: texts.USE_CHOOSE_TEXT },
    { id: 2, label: texts.USE_PAY, description: texts.USE_PAY_TEXT, hasBillingDays: true },
  ],
};

export const HowToGetLedra: HowToGetSection = {
  title: texts.HOW_TO_GET,
  sections: [
    { label: texts.GET_ORDER, description: texts.GET_ORDER_TEXT, image: iconNames.CART_SHOPPING },
    { label: texts.GET_PROFILE, description: texts.GET_PROFILE_TEXT, image: iconNames.ID_CARD },
  ],
};

export const LedraEnabledTestimonals: readonly Testimonial[] = [
  { id: 1, testimonal: texts.QUOTE_LOAD, user_name: 'Aling Cora', user_info: texts.OWNER_IN('Malolos') },
  { id: 2, testimonal: texts.QUOTE_FIESTA, user_name: 'Mang Celso', user_info: texts.OWNER_IN('Antipolo') },
];
