import type { NoParams, StartTime } from '@/core/routes';

export const educationalStack = {
  EducationalScreens: 'EducationalScreens',
  BrivoEducationalScreens: 'BrivoEducationalScreens',
  EducationalScreens2: 'EducationalScreens2',
  RecommendedProductsSelection: 'RecommendedProductsSelection',
  OpenHyperLinkInApp: 'OpenHyperLinkInApp',
} as const;

declare module '@/core/routes' {
  interface Stacks {
    EducationalScreenStack: typeof educationalStack;
  }
  interface Screens {
    EducationalScreens: { startTTI?: StartTime };
    BrivoEducationalScreens: { startTTI?: StartTime };
    EducationalScreens2: { ttiTimeStart?: StartTime };
    RecommendedProductsSelection: NoParams;
    TermsConditions: { startTimeTTI?: StartTime };
    TermsConditionDataPrivacyScreen: {
      /** Despite its name, this is the name of the tab that opens first. */
      URL?: string;
      showBottomButton?: boolean;
      timeSpent?: number;
    };
  }
}
