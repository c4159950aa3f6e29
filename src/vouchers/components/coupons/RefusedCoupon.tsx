import { useEffect, useRef } from 'react';
import { changePurchase, currentPurchase } from '@/checkout/state/paymentDetailsSlice';
import { withCoupon } from '@/goods/rules/deals/coupons/couponEffects';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { RedeemptionLimitBottomSheet } from './RedeemptionLimitBottomSheet';

/** Removes a refused coupon from the purchase, and tells the owner. The purchase has its full price again. */
export const RefusedCoupon = () => {
  const sheet = useRef<BottomSheet>(null);
  useEffect(() => {
    const purchase = currentPurchase();
    changePurchase(withCoupon(purchase, {}));
    showBottomSheetByRef(sheet, 500);
  }, []);
  const close = () => closeBottomSheetByRef(sheet);
  return <RedeemptionLimitBottomSheet sheetRef={sheet} handleBottomSheetClose={close} handleContinue={close} />;
};
