import { getCurrentTime } from '@/analytics/timing';
import type { Feature } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { educationalStack } from './routes';
import { brivoIntentSlice } from './state/brivoIntentSlice';

export const education: Feature = {
  screens: {
    EducationalScreens: () => import('./screens/EducationalScreens'),
    EducationalScreens2: () => import('./screens/EducationalScreens2'),
    BrivoEducationalScreens: () => import('./screens/BrivoEducationalScreens'),
    RecommendedProductsSelection: () => import('./screens/RecommendedProductsSelection'),
    TermsConditions: () => import('./screens/TermsConditions'),
    TermsConditionDataPrivacyScreen: () => import('./screens/TermsConditionDataPrivacyScreen'),
  },
  nextScreens: { EducationalScreens: ['EducationalScreens2'] },
  state: [{ slice: brivoIntentSlice, saved: true }],
  stacks: {
    EducationalScreenStack: {
      routes: educationalStack,
      firstRoute: () => envConfig.EDUCATIONAL_SCREEN_NAME as keyof typeof educationalStack,
      handDown: (route) => (route === envConfig.EDUCATIONAL_SCREEN_NAME ? { startTTI: getCurrentTime() } : undefined),
    },
  },
};
