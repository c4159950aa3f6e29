import { type RefObject, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import type { CouponRecord } from '@/contract/records/coupon';
import { translateTalonOneCouponToLumoVoucher } from '@/goods/rules/deals/coupons/toPromotion';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Ticket } from '@/ui/components/Ticket';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { ZTBottomSheet } from '@/ui/overlays/ZTBottomSheet';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { VoucherPicture } from '@/vouchers/components/card/VoucherPicture';
import { offerTexts as texts } from '@/vouchers/offerTexts';

interface CouponChoiceProps {
  sheetRef: RefObject<BottomSheet | null>;
  coupons: readonly CouponRecord[];
  /** True while the service checks the chosen coupon. */
  isApplying: boolean;
  onChoose: (coupon: CouponRecord) => void;
  onChooseNone: () => void;
}

/** Lets the owner choose one of the coupons for a service, or none. */
export const CouponChoice = ({ sheetRef, coupons, isApplying, onChoose, onChooseNone }: CouponChoiceProps) => {
  const styles = useStyles();
  const [chosen, setChosen] = useState<CouponRecord>();
  return (
    <ZTBottomSheet ref={sheetRef}>
      <View style={styles.sheet}>
        <Text style={styles.title} accessibilityRole="header">
          {texts.CHOOSE_A_PROMO}
        </Text>
        <Text style={styles.text}>{texts.ONE_PROMO}</Text>
        <ScrollView contentContainerStyle={styles.list}>
          {coupons.map((coupon) => (
            <View key={coupon.code} style={isApplying && coupon !== chosen && styles.passedOver}>
              <Ticket
                picture={<VoucherPicture voucher={translateTalonOneCouponToLumoVoucher(coupon)} />}
                reward={coupon.value}
                title={coupon.campaign ?? ''}
                text={coupon.details}
                cornerBgColor={styles.sheet.backgroundColor}
                onPress={() => {
                  if (!isApplying) setChosen(coupon);
                  onChoose(coupon);
                }}
                testId={`coupon-${coupon.code}`}
              />
            </View>
          ))}
        </ScrollView>
        <LargeButton
          isPlain
          label={texts.PAY_WITHOUT_PROMO}
          isLoading={isApplying}
          onPress={onChooseNone}
          buttonTestID="no-coupon-btn"
        />
      </View>
    </ZTBottomSheet>
  );
};

const useStyles = createStyles((theme) => ({
  sheet: { flex: 1, paddingTop: 12, paddingHorizontal: 14, backgroundColor: theme.surface },
  title: { ...Typography.boldText, ...TextSize.title, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  list: { gap: 8, paddingVertical: 12 },
  passedOver: { opacity: 0.4 },
}));
