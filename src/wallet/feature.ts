import type { Feature } from '@/core/feature';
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

export const wallet: Feature = {
  state: [{ slice: topupListSlice }, { slice: qrphDataSlice }],
  stacks: {
    PayLandingStack: { routes: payLandingStack },
    TokaraStack: { routes: tokaraStack },
    BankLinkStack: { routes: bankLinkStack, isAnimated: true },
    TopUpStack: { routes: topUpStack, handDown: (_route, opened) => opened },
    AcceptQRPaymentsStack: { routes: acceptQRPaymentsStack },
  },
  routes: signedInRoutes,
  tabs,
};
