import { restPaths } from '@/contract/paths/restPaths';
import type { Service } from '../../service';
import { nearSuppliers, otherSuppliers, popularSuppliers } from '../../world/payments/otherSuppliers';
import { withAddresses } from '../../world/pictures/withAddresses';

/** Lists of suppliers who aren't in the app's catalog, but can be paid by a code. */
export default {
  rest: {
    OUTBOUND_PAY_API_BASE_URL_V2: {
      [`GET ${restPaths.SCAN_QR.GET_OUTBOUND_MERCHANTS}`]: ({ store, origin }) =>
        store &&
        withAddresses({ merchants: otherSuppliers, popular: nearSuppliers, general_popular: popularSuppliers }, origin),
    },
  },
} satisfies Service;
