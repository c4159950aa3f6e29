import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { texts as supplierTexts } from '@/catalog/supplierTexts';
import { iconNames } from '@/contract/names/iconNames';
import type { ProductRecord } from '@/contract/records/product';
import { useShared } from '@/core/state/sharedContext';
import { getDiscountedPrice, getShortPesos } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { type HeroGoal, type HeroMission, progressTowards } from '@/goods/rules/deals/heroMission';
import { isAbsoluteRebate, isMaxDiscountSet, isRebateVoucher } from '@/goods/rules/deals/kinds';
import { singleMissionDelivery } from '@/goods/rules/deliveryDateConstants';
import { getMerchant } from '@/goods/rules/merchants/merchantHelpers';
import { DataContext } from '@/goods/state/dataContext';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { rewardInWords } from '@/vouchers/rules/texts/labels';
import { texts } from '@/vouchers/texts';
import { SingleMissionBlockTitle } from './SingleMissionBlockTitle';
import { useDealSupplier } from './useDealSupplier';
import { useHeroGoal } from './useHeroGoal';

interface HeroMissionInfoProps {
  merchantId?: string;
  /**
   * The products that the owner is about to add to the cart, each with its `quantity`. They already count towards the
   * goal, unless the goal is the cart bonus.
   */
  selectedProducts?: readonly ProductRecord[] | Readonly<Record<string, ProductRecord>>;
  screenName?: string;
  /** Shown at the end of the progress bar. */
  mark?: ReactNode;
}

const { cartBonusTargetAmount, cashBackAmount } = CART_BONUS_CATEGORY;
const { minOrderForFreeDelivery, minOrderForCashback } = singleMissionDelivery;

const rewardOf = (mission: HeroMission) => {
  const words = rewardInWords(mission);
  if (words) return words;
  const { rebate_type, rebate_value, max_discount } = mission;
  const inWords = isRebateVoucher(mission) ? texts.asCashback : texts.asDiscount;
  if (isAbsoluteRebate(rebate_type)) return inWords(getShortPesos(rebate_value));
  const most = isMaxDiscountSet(max_discount) ? texts.upTo(getShortPesos(max_discount)) : '';
  return `${inWords(`${rebate_value}%`)}${most}`;
};

const targetOf = (goal: HeroGoal) => {
  if (goal.kind === 'mission') return goal.mission.target_value;
  return goal.kind === 'bonus' ? cartBonusTargetAmount : minOrderForCashback;
};

/** Shows how much the cart still needs for the goal, and what the owner gets for it. */
const GoalWords = ({ goal, amount }: { goal: HeroGoal; amount: number }) => {
  const styles = useStyles();
  const { isTargetMet, remainingValue } = progressTowards(targetOf(goal), amount);
  if (goal.kind === 'delivery') return <SingleMissionBlockTitle earnedPoints={amount} />;
  if (goal.kind === 'bonus') {
    const bonus = getShortPesos(cashBackAmount);
    return (
      <Text style={styles.missing} numberOfLines={2}>
        {isTargetMet
          ? supplierTexts.bonusReached(bonus)
          : supplierTexts.bonusMissing(getShortPesos(remainingValue), bonus)}
      </Text>
    );
  }
  const reward = rewardOf(goal.mission);
  return (
    <Text style={styles.goal} numberOfLines={2}>
      {isTargetMet ? (
        texts.missionMet(reward)
      ) : (
        <>
          <Text style={styles.missing}>{texts.missionMissing(getShortPesos(remainingValue))}</Text>{' '}
          {texts.missionFor(reward)}
        </>
      )}
    </Text>
  );
};

/** Shows how far the cart is from its goal. */
export const HeroMissionInfo = memo(({ merchantId, selectedProducts = [], screenName, mark }: HeroMissionInfoProps) => {
  const styles = useStyles();
  const goal = useHeroGoal(merchantId, screenName);
  // Without a `merchantId`, only the goods of the deal's supplier count.
  const rewarding = useDealSupplier(goal?.kind === 'mission' ? goal.mission : undefined);
  const supplierId = merchantId ?? rewarding;
  const { amountNoShippingFee, cartBonusAmount, objProductList } = useCartDataPerMerchant({ merchantId: supplierId });
  const supplier = useShared(DataContext, ({ merchants }) => getMerchant(supplierId, merchants));
  if (!goal) return null;

  const isBonus = goal.kind === 'bonus';
  // The chosen quantity replaces the quantity in the cart, so add only the difference.
  const added = Object.values(selectedProducts).map(({ id, price, discountRate, quantity }: ProductRecord) =>
    toNumber(quantity) > 0
      ? getDiscountedPrice(price, discountRate) * (toNumber(quantity) - (objProductList[id]?.quantity ?? 0))
      : 0,
  );
  const amount = isBonus ? cartBonusAmount : sum([amountNoShippingFee, ...added]);
  const target = targetOf(goal);
  const { earnedPercentage } = progressTowards(target, amount);
  const colour = isBonus && styles.bonus;
  return (
    <View style={styles.block} {...getID('hero-mission')}>
      <GoalWords goal={goal} amount={amount} />
      <View style={styles.row}>
        <View style={styles.way}>
          <View style={styles.track}>
            <View style={[styles.earned, colour, { width: `${earnedPercentage}%` }]} />
          </View>
          {goal.kind === 'delivery' && (
            <View style={[styles.milestone, { left: `${(minOrderForFreeDelivery / target) * 100}%` }]} aria-hidden>
              <FAIcon
                icon={iconNames.TRUCK}
                size={12}
                color={amount < minOrderForFreeDelivery ? styles.note.color : styles.met.color}
              />
            </View>
          )}
          <View style={[styles.marker, colour, { left: `${earnedPercentage}%` }]} />
        </View>
        {mark ?? (
          <View aria-hidden>
            <FAIcon icon={iconNames.TAG} size={16} color={styles.earned.backgroundColor} />
          </View>
        )}
      </View>
      <Text style={styles.note} numberOfLines={1}>
        {texts.missionProgress(getShortPesos(amount), getShortPesos(target))}
        {!merchantId && supplier?.name ? ` · ${supplier.name}` : null}
      </Text>
    </View>
  );
});

const useStyles = createStyles((theme) => ({
  block: { flex: 1, justifyContent: 'center', gap: 2, paddingVertical: 4, paddingHorizontal: 14 },
  goal: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
  missing: { ...Typography.boldText, ...TextSize.row, color: theme.textHigh },
  row: { ...Containers.rowStartCenter, gap: 10 },
  way: { flex: 1, justifyContent: 'center', height: 18 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.borderTertiary },
  earned: { height: 4, backgroundColor: theme.warningBase },
  marker: {
    position: 'absolute',
    width: 10,
    height: 10,
    marginLeft: -5,
    borderRadius: 5,
    backgroundColor: theme.warningBase,
  },
  bonus: { backgroundColor: theme.cartBonus },
  milestone: {
    ...Containers.columnCenterCenter,
    position: 'absolute',
    width: 22,
    height: 18,
    marginLeft: -11,
    backgroundColor: theme.surface,
  },
  met: { color: theme.accentText },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
}));
