import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';

export const signedInRoutes = { AllVouchers: 'AllVouchers', VoucherDetails: 'VoucherDetails' } as const;
type VoucherRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface SignedInRoutes extends VoucherRoutes {}
  interface Screens {
    AllVouchers: { screenName?: string; selectVoucherFlow?: boolean; tabIndex?: number; id?: string | number };
    VoucherDetails: { voucher?: VoucherRecord; index?: number; id?: string | number };
    NearestVouchers: {
      merchant?: Partial<MerchantRecord>;
      storeMinOrderAmount?: number;
      hasMetMinAmount?: boolean;
      hasExistingOrder?: boolean;
      orderPayload?: readonly object[];
      screenName?: string;
    };
  }
}
