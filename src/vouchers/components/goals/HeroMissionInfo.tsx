import { memo, type ReactNode, useMemo } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCartDataPerMerchant } from '@/cart/state/useCartDataPerMerchant';
import type { ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice, getFormattedPesos } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { getHeroMission, type HeroMission, progressTowards } from '@/vouchers/rules/heroMission';
import { isAbsoluteRebate, isRebateVoucher } from '@/vouchers/rules/kinds';
import { vouchersSlice } from '@/vouchers/state/vouchersSlice';
import { texts } from '@/vouchers/texts';

export interface HeroMissionInfoProps {
  merchantId?: string;
  /** What is about to go into the cart, each with its `quantity`. */
  selectedProducts?: readonly ProductRecord[] | Readonly<Record<string, ProductRecord>>;
  screenName?: string;
  /** Stands at the end of the way. */
  mark?: ReactNode;
}

/** The goal that a supplier's cart can reach. */
export const useHeroMission = (merchantId = '') => {
  const vouchers = useSelector(vouchersSlice.selectors.skuAndTocVouchers);
  return useMemo(
    () => getHeroMission(vouchers.filter(({ merchant_id }) => !merchantId || String(merchant_id) === merchantId)),
    [vouchers, merchantId],
  );
};

const rewardOf = (mission: HeroMission) => {
  const { rebate_type, rebate_value } = mission;
  const value = isAbsoluteRebate(rebate_type) ? getFormattedPesos(rebate_value, false) : `${rebate_value}%`;
  return (isRebateVoucher(mission) ? texts.asCashback : texts.asDiscount)(value);
};

/** How far the cart is from the best voucher on its total. */
export const HeroMissionInfo = memo(({ merchantId, selectedProducts = [], mark }: HeroMissionInfoProps) => {
  const styles = useStyles();
  const mission = useHeroMission(merchantId);
  const { amountNoShippingFee, objProductList } = useCartDataPerMerchant({ merchantId });
  if (!mission) return null;

  // What is chosen takes the place of what the cart has of it.
  const added = Object.values(selectedProducts).map(({ id, price, discountRate, quantity }: ProductRecord) =>
    toNumber(quantity) > 0
      ? getDiscountedPrice(price, discountRate) * (toNumber(quantity) - (objProductList[id]?.quantity ?? 0))
      : 0,
  );
  const amount = sum([amountNoShippingFee, ...added]);
  const { isTargetMet, earnedPercentage, remainingValue } = progressTowards(mission.target_value, amount);
  const reward = rewardOf(mission);
  return (
    <View style={styles.block} {...getID('hero-mission')}>
      <Text style={styles.goal} numberOfLines={2}>
        {isTargetMet ? (
          texts.missionMet(reward)
        ) : (
          <>
            <Text style={styles.missing}>
              {texts.missionMissing(getFormattedPesos(remainingValue, remainingValue % 1 > 0))}
            </Text>{' '}
            {texts.missionFor(reward)}
          </>
        )}
      </Text>
      <View style={styles.row}>
        <View style={styles.track}>
          <View style={[styles.way, { width: `${earnedPercentage}%` }]} />
        </View>
        {mark}
      </View>
      <Text style={styles.note}>
        {texts.missionProgress(
          getFormattedPesos(amount, amount % 1 > 0),
          getFormattedPesos(mission.target_value, false),
        )}
      </Text>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  block: { flex: 1, justifyContent: 'center', gap: 2, paddingVertical: 8, paddingHorizontal: 14 },
  goal: { ...Typography.regularText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  missing: { ...Typography.boldText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.borderTertiary },
  way: { height: 4, borderRadius: 2, backgroundColor: theme.warningBase },
  note: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textLow },
}));
