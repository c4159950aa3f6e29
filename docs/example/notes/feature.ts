import type { Feature } from '@/core/feature';
import { signedInRoutes } from './routes';

export const notes: Feature = {
  screens: { SupplierNotes: () => import('./screens/SupplierNotes') },
  routes: signedInRoutes,
};
