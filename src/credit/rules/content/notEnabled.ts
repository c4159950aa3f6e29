import { iconNames } from '@/contract/names/iconNames';
import { appStrings } from '@/core/appStrings';
import { introductionTexts as texts } from '@/credit/introductionTexts';
import type { BenefitsSection, HowItWorksSection, Testimonial, WhatIsSection } from '@/education/rules/productSections';

/** The ways to use store credit: for orders, and for paying other suppliers. */
export const WhatIsLedraVudarur: WhatIsSection = {
  title: texts.WHAT_IS_VUDARUR,
  sections: [
    { image: iconNames.CART_SHOPPING, label: texts.ORDER_ON_CREDIT, description: texts.ORDER_ON_CREDIT_TEXT },
    { image: iconNames.QR_CODE, label: texts.PAY_OTHERS_ON_CREDIT, description: texts.PAY_OTHERS_ON_CREDIT_TEXT },
  ],
  buttonName: appStrings.LEARN_MORE,
  secondaryButtonName: texts.SEE_SUPPLIERS,
};

export const BrivoLoansBenefits: BenefitsSection = {
  sections: [
    { image: iconNames.PESO_SIGN, label: texts.FEE_SHOWN, description: texts.FEE_SHOWN_TEXT },
    { image: iconNames.CALENDAR, label: texts.ONE_BILL, description: texts.ONE_BILL_TEXT },
  ],
  marginTop: 8,
};

export const SimpleRequirements: HowItWorksSection = {
  title: texts.SIMPLE_REQUIREMENTS,
  sections: [
    { label: texts.VALID_ID, description: texts.VALID_ID_TEXT },
    { label: texts.STORE_PHOTO, description: texts.STORE_PHOTO_TEXT },
    { label: texts.STORE_LOCATION, description: texts.STORE_LOCATION_TEXT },
  ],
};

export const LedraNotEnabledTestimonals: readonly Testimonial[] = [
  { id: 1, testimonal: texts.QUOTE_STOCK, user_name: 'Aling Nita', user_info: texts.OWNER_IN('Marikina') },
  { id: 2, testimonal: texts.QUOTE_BILL, user_name: 'Mang Rudy', user_info: texts.OWNER_IN('Bulacan') },
];
