import type { NoParams, OpenParams, StartTime } from '@/core/routes';

export const educationalStack = {
  EducationalScreens: 'EducationalScreens',
  BrivoEducationalScreens: 'BrivoEducationalScreens',
  EducationalScreens2: 'EducationalScreens2',
  RecommendedProductsSelection: 'RecommendedProductsSelection',
  OpenHyperLinkInApp: 'OpenHyperLinkInApp',
} as const;

export const signedInRoutes = {
  OpenHyperLinkInApp: 'OpenHyperLinkInApp',
  OnboardingEducationalScreens: 'OnboardingEducationalScreens',
} as const;
type EducationRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface Stacks {
    EducationalScreenStack: typeof educationalStack;
  }
  interface SignedInRoutes extends EducationRoutes {}
  interface Screens {
    EducationalScreens: { startTTI?: StartTime };
    BrivoEducationalScreens: { startTTI?: StartTime };
    EducationalScreens2: { ttiTimeStart?: StartTime };
    RecommendedProductsSelection: NoParams;
    OpenHyperLinkInApp: { urlToNavigate: string; showHeader?: boolean; headerText?: string; [option: string]: unknown };
    OnboardingEducationalScreens: OpenParams;
  }
}
