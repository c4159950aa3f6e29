import type { Feature } from '@/core/feature';

/** Screens that belong to no single feature, because all features open them. */
export const kitScreens: Feature = {
  screens: {
    CameraScreen: () => import('@/ui/screens/CameraScreen'),
    OpenHyperLinkInApp: () => import('@/ui/screens/OpenHyperLinkInApp'),
  },
  routes: { OpenHyperLinkInApp: 'OpenHyperLinkInApp' },
};
