import type { OpenParams } from '@/core/routes';

export const signedInRoutes = { AllVouchers: 'AllVouchers', VoucherDetails: 'VoucherDetails' } as const;
type VoucherRoutes = typeof signedInRoutes;

declare module '@/core/routes' {
  interface SignedInRoutes extends VoucherRoutes {}
  interface Screens {
    AllVouchers: { screenName?: string; selectVoucherFlow?: boolean; tabIndex?: number; id?: string | number };
    VoucherDetails: { voucher?: object; index?: number; id?: string | number };
    NearestVouchers: OpenParams;
  }
}
