import { storageKeys } from '@/contract/names/storageKeys';
import type { Feature } from '@/core/feature';
import { keyValueStore } from '@/core/keyValueStore';
import { useLoadsAtStart } from '@/services/requests/useLoadsAtStart';
import {
  acceptQRPaymentsStack,
  bankLinkStack,
  payLandingStack,
  signedInRoutes,
  tabs,
  tokaraStack,
  topUpStack,
} from './routes';
import { qrphDataSlice } from './state/qrphDataSlice';
import { topupListSlice } from './state/topupListSlice';

const loads = { getTopUp: () => import('./requests/topUpList').then(({ getTopUp }) => getTopUp()) };

export const wallet: Feature = {
  screens: {
    BrivoWalletOnboarding: () => import('./screens/BrivoWalletOnboarding'),
    PayLanding: () => import('./payTab/screens/PayLanding'),
    BrivoWalletDashboard: () => import('./dashboard/screens/BrivoWalletDashboard'),
    TokaraHistory: () => import('./coins/screens/TokaraHistory'),
    TokaraReportIssues: () => import('./coins/screens/TokaraReportIssues'),
    TokaraReportIssueStates: () => import('./coins/screens/TokaraReportIssueStates'),
    TopUpQRScanner: () => import('./rider/screens/TopUpQRScanner'),
    TopUpAmountInputNew: () => import('./rider/screens/TopUpAmountInputNew'),
    TopUpInstructionsNew: () => import('./rider/screens/TopUpInstructionsNew'),
    TopUpTransactionStatusScreen: () => import('./rider/screens/TopUpTransactionStatusScreen'),
    TopUpInstructions: () => import('./topUp/screens/TopUpInstructions'),
    TopUpTokara: () => import('./topUp/screens/TopUpTokara'),
    TopUpUnavailable: () => import('./topUp/screens/TopUpUnavailable'),
    TopUpKayShipper: () => import('./topUp/screens/TopUpKayShipper'),
    ConfirmTokaraScreen: () => import('./topUp/screens/ConfirmTokaraScreen'),
    BankOTPPage: () => import('./topUp/screens/BankOTPPage'),
    TopUpProcessing: () => import('./topUp/screens/TopUpProcessing'),
    TopUpTransactionSuccess: () => import('./topUp/screens/TopUpTransactionSuccess'),
    TopUp: () => import('./topUp/screens/TopUp'),
    BrivoWalletTopupMethods: () => import('./topUp/screens/BrivoWalletTopupMethods'),
    LinkBankAccount: () => import('./banks/screens/LinkBankAccount'),
    DisplayBankInstructions: () => import('./banks/screens/DisplayBankInstructions'),
    DataConsentForm: () => import('./banks/screens/DataConsentForm'),
    BankLoginPage: () => import('./banks/screens/BankLoginPage'),
    BankStates: () => import('./banks/screens/BankStates'),
    UnlinkBankAccount: () => import('./banks/screens/UnlinkBankAccount'),
    QRPaymentsOnboarding: () => import('./qrPh/screens/QRPaymentsOnboarding'),
    QRPHPendingQr: () => import('./qrPh/screens/QRPHPendingQr'),
    QRPHCodeActivity: () => import('./qrPh/screens/QRPHCodeActivity'),
    QRApplicationStatus: () => import('./qrPh/screens/QRApplicationStatus'),
    QRDashboard: () => import('./qrPh/screens/QRDashboard'),
    ActivateQRCode: () => import('./qrPh/screens/ActivateQRCode'),
    QRPHTopUpOnboarding: () => import('./qrPh/screens/QRPHTopUpOnboarding'),
    TopUpInstructionsViaQR: () => import('./qrPh/screens/TopUpInstructionsViaQR'),
  },
  // These screens follow during a top-up. The app loads their code early, so they also open if the connection is lost.
  nextScreens: {
    TopUp: ['BankOTPPage', 'BankStates'],
    BankOTPPage: ['TopUpProcessing', 'TopUpTransactionSuccess', 'BankStates'],
    TopUpAmountInputNew: ['TopUpTransactionStatusScreen'],
    TopUpInstructionsNew: ['TopUpTransactionStatusScreen'],
  },
  state: [{ slice: topupListSlice }, { slice: qrphDataSlice }],
  stacks: {
    PayLandingStack: { routes: payLandingStack },
    TokaraStack: {
      routes: tokaraStack,
      firstRoute: ({ screen, skipOnboarding }) =>
        screen || skipOnboarding || keyValueStore.getBoolean(storageKeys.BRIVO_WALLET_ONBOARDING)
          ? 'BrivoWalletDashboard'
          : 'BrivoWalletOnboarding',
      handDown: (route, opened) => {
        if (route === 'BrivoWalletOnboarding') return opened.screen ? opened.params : opened;
        return route === 'BrivoWalletDashboard' || route === 'BrivoWalletTopupMethods' ? opened : undefined;
      },
    },
    BankLinkStack: { routes: bankLinkStack, isAnimated: true },
    TopUpStack: { routes: topUpStack, handDown: (_route, opened) => opened },
    AcceptQRPaymentsStack: { routes: acceptQRPaymentsStack },
  },
  routes: signedInRoutes,
  useStartUp: () => useLoadsAtStart(loads),
  tabs,
};
