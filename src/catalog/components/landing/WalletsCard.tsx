import { Text, View } from 'react-native';
import { useCartDataPerMerchant } from '@/cart/state/useCartDataPerMerchant';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { WaysToPay } from '@/catalog/components/shelf/WaysToPay';
import { CART_BONUS_CATEGORY } from '@/catalog/rules/categories/builtInCategories';
import { texts } from '@/catalog/supplierTexts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { getFormattedPesos } from '@/core/values/money';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { progressTowards } from '@/vouchers/rules/heroMission';

interface WalletsCardProps {
  merchant: MerchantRecord;
  /** Offers the way to the supplier's goods. */
  showAddOrders?: boolean;
}

const { cartBonusTargetAmount, cashBackAmount } = CART_BONUS_CATEGORY;

/** What a supplier's cart still lacks for its bonus, and what it can be paid with. */
export const WalletsCard = ({ merchant, showAddOrders = false }: WalletsCardProps) => {
  const styles = useStyles();
  const { cartBonusAmount } = useCartDataPerMerchant({ merchantId: merchant.id });
  const bonus = getFormattedPesos(cashBackAmount, false);
  const { isTargetMet, earnedPercentage, remainingValue } = progressTowards(cartBonusTargetAmount, cartBonusAmount);
  return (
    <View style={styles.card}>
      {isFlagEnabled(featureFlagKeys.IS_OWS_ENABLED) ? (
        <View style={styles.goal}>
          <Text style={styles.words}>
            {isTargetMet ? texts.bonusReached(bonus) : texts.bonusMissing(getFormattedPesos(remainingValue), bonus)}
          </Text>
          <View style={styles.track}>
            <View style={[styles.way, { width: `${earnedPercentage}%` }]} />
          </View>
        </View>
      ) : null}
      <WaysToPay merchant={merchant} />
      {showAddOrders ? (
        <LargeButton label={texts.ADD_ORDERS} onPress={() => navigateToMerchantHome({ merchant })} />
      ) : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { gap: 12, padding: 14, backgroundColor: theme.surface },
  goal: { gap: 6 },
  words: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.borderTertiary },
  way: { height: 4, borderRadius: 2, backgroundColor: theme.warningBase },
}));
