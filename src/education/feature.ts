import type { Feature } from '@/core/feature';
import { educationalStack, signedInRoutes } from './routes';
import { brivoIntentSlice } from './state/brivoIntentSlice';

export const education: Feature = {
  state: [{ slice: brivoIntentSlice, saved: true }],
  stacks: { EducationalScreenStack: { routes: educationalStack } },
  routes: signedInRoutes,
};
