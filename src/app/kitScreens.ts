import type { Feature } from '@/core/feature';

/** Screens that belong to no feature: all of them open these. */
export const kitScreens: Feature = {
  screens: {
    CameraScreen: () => import('@/ui/screens/CameraScreen'),
    OpenHyperLinkInApp: () => import('@/ui/screens/OpenHyperLinkInApp'),
  },
  routes: { OpenHyperLinkInApp: 'OpenHyperLinkInApp' },
};
