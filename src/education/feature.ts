import { getCurrentTime } from '@/analytics/timing';
import type { Feature } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { educationalStack, signedInRoutes } from './routes';
import { brivoIntentSlice } from './state/brivoIntentSlice';

export const education: Feature = {
  state: [{ slice: brivoIntentSlice, saved: true }],
  stacks: {
    EducationalScreenStack: {
      routes: educationalStack,
      firstRoute: () => envConfig.EDUCATIONAL_SCREEN_NAME as keyof typeof educationalStack,
      handDown: (route) => (route === envConfig.EDUCATIONAL_SCREEN_NAME ? { startTTI: getCurrentTime() } : undefined),
    },
  },
  routes: signedInRoutes,
};
