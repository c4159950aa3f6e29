import type { OrderContext } from '@/checkout/routes';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';

/** The order for which the owner chooses a deal. */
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
      /** True if the owner chooses a deal for an order. */
      selectVoucherFlow?: boolean;
      tabIndex?: number;
      id?: string | number;
      /** One of `VoucherSource`. It decides which vouchers are in the list. */
      source?: string;
      isSevenAmDealsVisible?: boolean;
    };
    VoucherDetails: { voucher?: VoucherRecord; index?: number; id?: string | number };
    NearestVouchers: DealContext & { screenName?: string };
  }
}
