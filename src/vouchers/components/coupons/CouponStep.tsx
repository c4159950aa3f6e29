import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import {
  paymentDetailsSlice,
  setSelectedMerchantData,
  usePaymentDetailsSelector,
} from '@/checkout/state/paymentDetailsSlice';
import type { CouponRecord } from '@/contract/records/coupon';
import type { PromoInfo } from '@/contract/records/payment';
import { dispatch, read } from '@/core/store';
import { toNumber } from '@/core/values/numbers';
import { isRewardRebateType } from '@/eservices/rules/serviceTests';
import type { BottomSheet } from '@/ui/components/BottomSheet';
import { closeBottomSheetByRef, showBottomSheetByRef } from '@/ui/components/bottomSheetHelpers';
import { LargeButton } from '@/ui/components/LargeButton';
import { Ticket } from '@/ui/components/Ticket';
import { Toast } from '@/ui/components/Toast';
import { ZTBottomSheet } from '@/ui/components/ZTBottomSheet';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { VoucherPicture } from '@/vouchers/components/card/VoucherPicture';
import { offerTexts as texts } from '@/vouchers/offerTexts';
import { useApplyCoupons, useListCoupons } from '@/vouchers/requests/coupons/useCoupons';
import { getCouponReward, withCoupon } from '@/vouchers/rules/coupons/couponEffects';
import { translateTalonOneCouponToLumoVoucher } from '@/vouchers/rules/coupons/toPromotion';
import { PromoRebate } from './PromoRebate';
import { RedeemptionLimitBottomSheet } from './RedeemptionLimitBottomSheet';

const purchase = () => read(paymentDetailsSlice.selectors.selectedMerchantData);

const setCoupon = (promoInfo: PromoInfo) => {
  dispatch(setSelectedMerchantData({ selectedMerchantData: withCoupon(purchase(), promoInfo) }));
};

const tellFailed = () => Toast({ message: texts.PROMO_NOT_APPLIED });

/** Offers the coupons for a bill or a cash-in once, when its payment opens. Whatever comes of it, the payment goes on. */
export const CouponStep = () => {
  const styles = useStyles();
  const { promoInfo } = usePaymentDetailsSelector().selectedMerchantData;
  const choice = useRef<BottomSheet>(null);
  const refusal = useRef<BottomSheet>(null);
  const [offered, setOffered] = useState<readonly CouponRecord[]>([]);
  const chosen = useRef<CouponRecord>({});

  const { getListCoupons } = useListCoupons({
    onCompleted: (coupons) => {
      const active = coupons.filter(({ state }) => state === 'active');
      setOffered(active);
      if (active.length) showBottomSheetByRef(choice);
      else setCoupon({});
    },
  });
  const { postApplyCoupon, loading } = useApplyCoupons({
    onCompleted: (applied) => {
      closeBottomSheetByRef(choice);
      const reward = getCouponReward(applied);
      if (reward) {
        const { code = '' } = chosen.current;
        return setCoupon({ ...chosen.current, couponCodes: [code], sessionId: applied.sessionId, ...reward });
      }
      setCoupon({});
      showBottomSheetByRef(refusal, 500);
    },
    onError: () => {
      closeBottomSheetByRef(choice);
      setCoupon({});
      tellFailed();
    },
  });

  useEffect(() => {
    // The owner has come back to a payment that has one.
    if (promoInfo?.code) return;
    const { eService = '', selectedMerchant } = purchase();
    const merchant = selectedMerchant?.key ? [selectedMerchant.key] : undefined;
    getListCoupons({ variables: { filters: JSON.stringify({ flow: ['eserv'], categories: [eService], merchant }) } });
  }, []);

  const apply = (coupon: CouponRecord) => {
    if (loading) return;
    chosen.current = coupon;
    const { eService = '', selectedMerchant, amountInfo, sku = '' } = purchase();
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
      <ZTBottomSheet ref={choice}>
        <View style={styles.sheet}>
          <Text style={styles.title} accessibilityRole="header">
            {texts.CHOOSE_A_PROMO}
          </Text>
          <Text style={styles.text}>{texts.ONE_PROMO}</Text>
          <ScrollView contentContainerStyle={styles.list}>
            {offered.map((coupon) => (
              <Ticket
                key={coupon.code}
                picture={<VoucherPicture voucher={translateTalonOneCouponToLumoVoucher(coupon)} />}
                reward={coupon.value}
                title={coupon.campaign ?? ''}
                text={coupon.details}
                cornerBgColor={styles.sheet.backgroundColor}
                onPress={() => apply(coupon)}
                testId={`coupon-${coupon.code}`}
              />
            ))}
          </ScrollView>
          <LargeButton
            isPlain
            label={texts.PAY_WITHOUT_PROMO}
            isLoading={loading}
            onPress={() => closeBottomSheetByRef(choice)}
            buttonTestID="no-coupon-btn"
          />
        </View>
      </ZTBottomSheet>
      <RedeemptionLimitBottomSheet
        sheetRef={refusal}
        handleBottomSheetClose={leaveRefusal}
        handleContinue={leaveRefusal}
      />
    </>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { flex: 1, paddingTop: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  title: { ...Typography.boldText, fontSize: 17, lineHeight: 28, color: theme.textHigh },
  text: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textMid },
  list: { gap: 8, paddingVertical: 12 },
}));
