import type { Feature } from '@/core/feature';
import { signedInRoutes, tabs, universalScannerStack, verifyAgentStack } from './routes';

export const scanner: Feature = {
  screens: {
    ScanQRCode: () => import('./screens/ScanQRCode'),
    VerifyAgentBarcodeScanner: () => import('./screens/VerifyAgentBarcodeScanner'),
    VerifyAgentDetails: () => import('./screens/VerifyAgentDetails'),
    VerifyAgentErrorModal: () => import('./screens/VerifyAgentErrorModal'),
    VerifyAgentZentaroPersonnel: () => import('./screens/VerifyAgentZentaroPersonnel'),
    VerifyLedraCollectorDetails: () => import('./screens/VerifyLedraCollectorDetails'),
  },
  stacks: {
    UniversalScannerStack: {
      routes: universalScannerStack,
      handDown: (route, opened) => (route === 'ScanQRCode' ? opened : undefined),
    },
    VerifyAgentStack: { routes: verifyAgentStack },
  },
  routes: signedInRoutes,
  tabs,
};
