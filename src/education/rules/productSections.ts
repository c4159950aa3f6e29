import type { LedraIconKey } from '@/credit/rules/ledraIcons';

// The sections of the pages that introduce the wallet and store credit. The fields for pictures hold the name of an
// illustration or an icon.

/** How much the store can borrow. */
export interface LimitInfo {
  isLedraEnabled?: boolean;
  vudarurEnabled?: boolean;
  vudarurLimit?: number;
  duriduEnabled?: boolean;
  duriduLimit?: number;
  /** The store's billing days, such as "Monday,Thursday". */
  collectionDay?: string;
  loading?: boolean;
}

interface Point {
  label?: string;
  description: string;
  image: string;
}

/** The section that explains what a product is. In its title, the words between two asterisks are bold. */
export interface WhatIsSection {
  title?: string;
  sections: readonly Point[];
  /** The label of the button that opens the terms of store credit. */
  buttonName?: string;
  /** The label of the button that opens the list of suppliers. */
  secondaryButtonName?: string;
  buttonIcon?: string;
}

export interface HowToGetSection {
  title: string;
  sections: readonly Point[];
  /** If this is set, the page shows the word "or" between the cards. This text itself is never shown. */
  connecting_word?: string;
  caption?: string;
  imageStyle?: { width: number; height: number };
}

export interface HowToUseSection {
  title: string;
  sections: readonly {
    id: number;
    label: string;
    description?: string;
    asBullets?: boolean;
    /** Shows the store's payment days after the description. */
    hasBillingDays?: boolean;
    images?: readonly string[];
    imageStyle?: { width: number; height: number };
  }[];
}

export interface HowItWorksSection {
  title: string;
  sections: readonly { label: string; description?: string; textRow?: boolean }[];
  /** Shows numbers in place of check marks. */
  showSteps?: boolean;
  backgroundColor?: string;
  additionalInfo?: { icon: string; title: string };
}

export interface BenefitsSection {
  sections: readonly {
    label: string;
    description: string;
    image?: string;
    tagLabel?: string;
    /** Puts the description on the same line as the label. */
    textRow?: boolean;
  }[];
  /** The label of the button that opens the list of suppliers. */
  buttonLabel?: string;
  marginTop?: number;
}

export interface LoanDetailsSection {
  title: string;
  sections: readonly { label: string; description: string }[];
}

export interface Testimonial {
  id: number;
  testimonal: string;
  user_name: string;
  user_info: string;
}

/** The buttons for owners with questions. Each button calls a number or opens a page. */
export interface FAQSection {
  title: string;
  sections: readonly {
    label: string;
    icon: LedraIconKey;
    type: string;
    description?: string;
    navigateParams?: { urlToNavigate: string; faIconLeft?: string; headerText?: string };
  }[];
}

/**
 * A page that introduces a money product. It shows the sections that are set here, in this order, and a button at the
 * end.
 */
export interface ProductPage {
  screenName: string;
  testID: string;
  headerTitle: string;
  /**
   * The height of the coloured area at the top. The first section covers the lower part of this area. `marginTop` is
   * the height of the covered part.
   */
  height?: number;
  marginTop: number;
  limitInfo?: LimitInfo;
  showDuridu?: boolean;
  whatIsWallet?: WhatIsSection;
  vudarurBenefits?: BenefitsSection;
  loanDetails?: LoanDetailsSection;
  howItWorks?: HowItWorksSection;
  howToGetWallet?: HowToGetSection;
  howToUseWallet?: HowToUseSection;
  userTestimonals?: readonly Testimonial[];
  faqData?: FAQSection;
  /** The button's name in events. Without it, there is no button. */
  buttonName?: string;
  buttonLabel?: string;
}
