import type { QRType } from '@/contract/scanner';
import type { NoParams, StartTime } from '@/core/routes';

export const universalScannerStack = {
  ScanQRCode: 'ScanQRCode',
  MiraboConfirmRedemption: 'MiraboConfirmRedemption',
  MiraboExternalRedemptionStatus: 'MiraboExternalRedemptionStatus',
} as const;

export const verifyAgentStack = {
  VerifyAgentZentaroPersonnel: 'VerifyAgentZentaroPersonnel',
  VerifyAgentDetails: 'VerifyAgentDetails',
  VerifyAgentBarcodeScanner: 'VerifyAgentBarcodeScanner',
  VerifyAgentErrorModal: 'VerifyAgentErrorModal',
  VerifyLedraCollectorDetails: 'VerifyLedraCollectorDetails',
} as const;

export const tabs = { ScanQR: 'UniversalScannerStack' } as const;
type ScannerTabs = typeof tabs;

export const signedInRoutes = {
  UniversalScannerStack: 'UniversalScannerStack',
  VerifyAgentStack: 'VerifyAgentStack',
} as const;
type ScannerRoutes = typeof signedInRoutes;

interface ScannerParams {
  /** The kind of code to scan. If it is missing or false, the scanner reads all kinds. */
  qrUseCase?: QRType | false;
  startTime?: StartTime;
  isFromBottomNav?: boolean;
  isShipperTopUpNewFlow?: boolean;
}

interface VerificationParams {
  fromHome?: boolean;
  startTime?: StartTime;
}

declare module '@/core/routes' {
  interface Stacks {
    UniversalScannerStack: typeof universalScannerStack;
    VerifyAgentStack: typeof verifyAgentStack;
  }
  interface StackParams {
    UniversalScannerStack: ScannerParams;
  }
  interface Tabs extends ScannerTabs {}
  interface SignedInRoutes extends ScannerRoutes {}
  interface Screens {
    ScanQRCode: ScannerParams;
    VerifyAgentZentaroPersonnel: { startTime?: StartTime };
    VerifyAgentDetails: VerificationParams & { username?: string; code?: string };
    VerifyAgentBarcodeScanner: NoParams;
    VerifyAgentErrorModal: VerificationParams & { qrType?: 'agent' | 'ledra' };
    VerifyLedraCollectorDetails: VerificationParams & { token?: string };
  }
}
