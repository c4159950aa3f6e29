import { useEffect, useRef, useState } from 'react';
import { changePurchase, currentPurchase, usePaymentDetailsSelector } from '@/checkout/state/paymentDetailsSlice';
import type { CouponRecord } from '@/contract/records/coupon';
import type { PromoInfo } from '@/contract/records/payment';
import { isRewardRebateType } from '@/core/eServices/serviceTests';
import { useFocusCheck } from '@/core/screenFocus';
import { toNumber } from '@/core/values/numbers';
import { getCouponReward, withCoupon } from '@/goods/rules/deals/coupons/couponEffects';
import { refusalOf } from '@/services/requests/requestFailure';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';
import { Toast } from '@/ui/overlays/Toast';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { useApplyCoupons, useListCoupons } from '@/vouchers/requests/coupons/useCoupons';
import { CouponChoice } from './CouponChoice';
import { PromoRebate } from './PromoRebate';
import { RedeemptionLimitBottomSheet } from './RedeemptionLimitBottomSheet';

const setCoupon = (promoInfo: PromoInfo) => {
  changePurchase(withCoupon(currentPurchase(), promoInfo));
};

/**
 * Offers the coupons for a bill or a cash-in when its payment screen opens. The owner can also pay without a coupon.
 */
export const CouponStep = () => {
  const { promoInfo } = usePaymentDetailsSelector().selectedMerchantData;
  const choice = useRef<BottomSheet>(null);
  const refusal = useRef<BottomSheet>(null);
  const [offered, setOffered] = useState<readonly CouponRecord[]>([]);
  const chosen = useRef<CouponRecord>({});
  // Don't change the purchase after the owner has left the screen. The owner may be paying it, or may have started
  // another purchase.
  const isInFront = useFocusCheck();

  const { getListCoupons } = useListCoupons({
    onCompleted: (coupons) => {
      if (!isInFront()) return;
      const active = coupons.filter(({ state }) => state === 'active');
      setOffered(active);
      if (active.length) showBottomSheetByRef(choice);
      else setCoupon({});
    },
  });
  const { postApplyCoupon, loading } = useApplyCoupons({
    onCompleted: (applied) => {
      closeBottomSheetByRef(choice);
      if (!isInFront()) return;
      const reward = getCouponReward(applied);
      if (reward) {
        const { code = '' } = chosen.current;
        return setCoupon({ ...chosen.current, couponCodes: [code], sessionId: applied.sessionId, ...reward });
      }
      setCoupon({});
      showBottomSheetByRef(refusal, 500);
    },
    // The sheet stays open, so that the owner can try again.
    onError: (failure) => {
      if (!isInFront()) return;
      setCoupon({});
      Toast({ message: refusalOf(failure) || texts.PROMO_NOT_APPLIED });
    },
  });

  useEffect(() => {
    // This payment already has a coupon, so don't offer the coupons again.
    if (promoInfo?.code) return;
    const { eService = '', selectedMerchant } = currentPurchase();
    const merchant = selectedMerchant?.key ? [selectedMerchant.key] : undefined;
    getListCoupons({ variables: { filters: JSON.stringify({ flow: ['eserv'], categories: [eService], merchant }) } });
  }, []);

  const apply = (coupon: CouponRecord) => {
    if (loading) return;
    chosen.current = coupon;
    const { eService = '', selectedMerchant, amountInfo, sku = '' } = currentPurchase();
    const item = {
      name: selectedMerchant?.name ?? '',
      sku: sku || String(selectedMerchant?.key ?? ''),
      quantity: 1,
      price: toNumber(amountInfo?.principalAmount),
      category: eService,
    };
    postApplyCoupon({
      variables: {
        couponCodes: [coupon.code ?? ''],
        cartItems: [item],
        ...(promoInfo?.sessionId && { sessionId: promoInfo.sessionId }),
      },
    });
  };
  const leaveRefusal = () => closeBottomSheetByRef(refusal);
  return (
    <>
      {isRewardRebateType(promoInfo?.reward_type) && <PromoRebate promoRebate={promoInfo?.discount} />}
      <CouponChoice
        sheetRef={choice}
        coupons={offered}
        isApplying={loading}
        onChoose={apply}
        onChooseNone={() => closeBottomSheetByRef(choice)}
      />
      <RedeemptionLimitBottomSheet
        sheetRef={refusal}
        handleBottomSheetClose={leaveRefusal}
        handleContinue={leaveRefusal}
      />
    </>
  );
};
