import { useRef } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useViewComponentTTI } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { navigateToMerchantHome } from '@/catalog/components/merchants/openMerchants';
import { WaysToPay } from '@/catalog/components/shelf/WaysToPay';
import { texts } from '@/catalog/supplierTexts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { storageKeys } from '@/contract/names/storageKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import { isFlagEnabled } from '@/core/state/featureFlags';
import { useShared } from '@/core/state/sharedContext';
import { getFormattedPesos, getShortPesos } from '@/core/values/money';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { CART_BONUS_CATEGORY } from '@/goods/rules/categories/builtInCategories';
import { progressTowards } from '@/goods/rules/deals/heroMission';
import { useCartDataPerMerchant } from '@/goods/state/useCartDataPerMerchant';
import { UserContext } from '@/profile/state/userContext';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface WalletsCardProps {
  merchant: MerchantRecord;
  /** Shows a button that leads to the products, as long as the cart is too small for the bonus. */
  showAddOrders?: boolean;
  screenName: string;
}

const { cartBonusTargetAmount, cashBackAmount } = CART_BONUS_CATEGORY;

/** Reports how long the balance and the credit lines took to load. */
const useTimings = (screenName: string) => {
  const hasBalance = useShared(UserContext, ({ profileDetails }) => profileDetails.points !== undefined);
  const hasCredit = useSelector(creditServicesSlice.selectors.creditServices).length > 0;
  useViewComponentTTI({
    predicate: hasBalance,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.MERCHANT_SELECTION.wallet,
    startTimeToInteractionKey: storageKeys.TTI_START_BRIVO_WALLET_BUY_LANDING,
    shouldRemoveTTIKey: true,
    screenName,
  });
  useViewComponentTTI({
    predicate: hasCredit,
    isDoneTTI: useRef(false),
    componentName: ttiComponentNames.MERCHANT_SELECTION.credit,
    startTimeToInteractionKey: storageKeys.TTI_START_LEDRA_BUY_LANDING,
    shouldRemoveTTIKey: true,
    screenName,
  });
};

/** Shows how much a supplier's cart still needs for its bonus, and how the owner can pay for the order. */
export const WalletsCard = ({ merchant, showAddOrders = false, screenName }: WalletsCardProps) => {
  const styles = useStyles();
  useTimings(screenName);
  const { cartBonusAmount } = useCartDataPerMerchant({ merchantId: merchant.id });
  const bonus = getShortPesos(cashBackAmount);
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
          {showAddOrders && !isTargetMet ? (
            <LargeButton label={texts.ADD_ORDERS} onPress={() => navigateToMerchantHome({ merchant })} />
          ) : null}
        </View>
      ) : null}
      <WaysToPay merchant={merchant} />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: { gap: 12, padding: 14, backgroundColor: theme.surface },
  goal: { gap: 6 },
  words: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.borderTertiary },
  way: { height: 4, borderRadius: 2, backgroundColor: theme.warningBase },
}));
