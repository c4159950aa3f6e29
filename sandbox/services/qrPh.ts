import { QRApplicationMessages, type QRApplicationState, QRApplicationStates } from '@/contract/qrPh';
import { restPaths } from '@/contract/restPaths';
import { envelope, type Service } from '../service';
import { perStore } from '../world/world';

/** The code by which a store is paid. It stands on its counter, once it is delivered. */
const codeOf = perStore((_, { storeId }): { code: string; status: QRApplicationState } => ({
  code: `QRPH-${storeId}`,
  status: QRApplicationStates.DELIVERED,
}));

export default {
  rest: {
    WALLETS_TOPUP_API_BASE_URL: {
      [`POST ${restPaths.QRPH.ACTIVATE_QR}`]: ({ world, store, body }) => {
        const own = codeOf(world, store);
        return body.qr_string === own.code
          ? { application_status: own.status }
          : envelope({ message: QRApplicationMessages.INVALID_QR, data: null });
      },
    },
  },
} satisfies Service;
