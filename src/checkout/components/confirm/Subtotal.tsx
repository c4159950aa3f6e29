import { View } from 'react-native';
import { bundleTexts } from '@/cart/bundleTexts';
import { EarliestDelivery } from '@/catalog/components/pieces/EarliestDelivery';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { getPriorityFee } from '@/checkout/rules/dates/deliveryDates';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { PromoType } from '@/contract/promotions';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';
import { useGetFeatureFlag } from '@/core/state/featureFlags';
import { getFormattedPesos } from '@/core/values/money';
import { ATC_UPTRADE_BUNDLE_REBATE_VALUE } from '@/goods/rules/cart/lines/uptrade';
import { isZentaroFMCG } from '@/goods/rules/merchants/merchantHelpers';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { Separator } from '@/ui/components/Separator';
import { AppliedPromo, AppliedPromotions } from './AppliedPromotions';

interface SubtotalProps {
  merchant?: Partial<MerchantRecord>;
  vouchers?: readonly VoucherRecord[];
  /** Of the goods, without fees. */
  amount?: number;
  /** The cart has a bundle that earns coins. */
  fromCashbackBundle?: boolean;
  /** Follows the totals of several suppliers, which are less their deals already. */
  isAfterTotals?: boolean;
}

const cashbackBundle = {
  voucher_code: bundleTexts.CASHBACK_BUNDLE,
  totalRebateFromPromo: ATC_UPTRADE_BUNDLE_REBATE_VALUE,
  promo_type: PromoType.DYNAMIC_REBATE,
};

/** What the goods come to, and which promotions they have. */
export const Subtotal = ({
  merchant = {},
  vouchers = [],
  amount = 0,
  fromCashbackBundle = false,
  isAfterTotals,
}: SubtotalProps) => {
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const { flagEnabled: hasDateNudge } = useGetFeatureFlag(featureFlagKeys.DELIVERY_DATE_NUDGE);
  return (
    <View style={styles.block}>
      {!isSimplified && <KeyValueText keyText={texts.SUBTOTAL} valueText={getFormattedPesos(amount)} />}
      <AppliedPromotions
        vouchers={vouchers}
        showSimplifiedOrderFlowStyles={isSimplified}
        isTakenOff={isAfterTotals || undefined}
      />
      {fromCashbackBundle && <AppliedPromo voucher={cashbackBundle} index={vouchers.length + 1} />}
      {!isSimplified && hasDateNudge && isZentaroFMCG(merchant.code) && merchant.earliest_delivery_day ? (
        <>
          <Separator marginLeft={0} marginVertical={8} />
          <EarliestDelivery merchant={merchant} fee={getPriorityFee(merchant.earliest_delivery_day)} />
        </>
      ) : null}
    </View>
  );
};

const styles = { block: { paddingHorizontal: 14 } };
