import type { OrderContext } from '@/checkout/routes';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';

/** The order for which a deal is chosen. */
interface DealContext extends OrderContext {
  merchant?: Partial<MerchantRecord>;
}

export const signedInRoutes = { AllVouchers: 'AllVouchers', VoucherDetails: 'VoucherDetails' } as const;
type VoucherRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface SignedInRoutes extends VoucherRoutes {}
  interface Screens {
    AllVouchers: DealContext & {
      screenName?: string;
      /** One is chosen for an order. */
      selectVoucherFlow?: boolean;
      tabIndex?: number;
      id?: string | number;
      /** The list for which the vouchers are worked out: a `VoucherSource`. */
      source?: string;
      isSevenAmDealsVisible?: boolean;
    };
    VoucherDetails: { voucher?: VoucherRecord; index?: number; id?: string | number };
    NearestVouchers: DealContext & { screenName?: string };
  }
}
