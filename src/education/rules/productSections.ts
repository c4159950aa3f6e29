import type { LedraIconKey } from '@/credit/rules/ledraIcons';

// What the pages that introduce the wallet and store credit are made of. A picture is the name of an illustration, or of an
// icon, which stands on a disc.

/** What the store can borrow. */
export interface LimitInfo {
  isLedraEnabled?: boolean;
  vudarurEnabled?: boolean;
  vudarurLimit?: number;
  duriduEnabled?: boolean;
  duriduLimit?: number;
  /** The store's billing days, as the service names them. */
  collectionDay?: string;
  /** The limits are still to come. */
  loading?: boolean;
}

interface Point {
  label?: string;
  description: string;
  image: string;
}

/** What the product is. A part of its title between two asterisks is bold. */
export interface WhatIsSection {
  title?: string;
  sections: readonly Point[];
  /** Opens the terms of store credit. */
  buttonName?: string;
  /** Opens the suppliers that can be paid. */
  secondaryButtonName?: string;
  buttonIcon?: string;
}

/** How a store gets it. */
export interface HowToGetSection {
  title: string;
  sections: readonly Point[];
  /** Stands between two ways. */
  connecting_word?: string;
  caption?: string;
  imageStyle?: { width: number; height: number };
}

export interface HowToUseSection {
  title: string;
  sections: readonly {
    /** The step's number. */
    id: number;
    label: string;
    description?: string;
    asBullets?: boolean;
    /** The days on which the store pays follow the description. */
    hasBillingDays?: boolean;
    images?: readonly string[];
    imageStyle?: { width: number; height: number };
  }[];
}

export interface HowItWorksSection {
  title: string;
  sections: readonly { label: string; description?: string; textRow?: boolean }[];
  /** Numbers in place of check marks. */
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
    /** The description stands on the label's line. */
    textRow?: boolean;
  }[];
  /** Of the way to the suppliers that can be paid. */
  buttonLabel?: string;
  marginTop?: number;
}

/** Rows of a table. */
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

/** Ways to ask: a number to call, or a page. */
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

/** A page that introduces a money product: those of its sections that it has, in this order, and its button. */
export interface ProductPage {
  screenName: string;
  testID: string;
  headerTitle: string;
  /** Of the band of colour at the top, and how far the first sections lie over it. */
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
  /** In events. Without it there is no button. */
  buttonName?: string;
  buttonLabel?: string;
}
