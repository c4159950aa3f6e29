import type { Feature } from '@/core/feature';
import { mpinStack, publicStack, signedInRoutes } from './routes';

export const auth: Feature = {
  stacks: { PublicStack: { routes: publicStack }, MPINStack: { routes: mpinStack } },
  routes: signedInRoutes,
};
