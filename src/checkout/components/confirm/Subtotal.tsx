import { View } from 'react-native';
import { EarliestDeliveryWithFee } from '@/checkout/components/notes/EarliestDeliveryWithFee';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';
import { useGetFeatureFlag } from '@/core/state/featureFlags';
import { getFormattedPesos } from '@/core/values/money';
import { isZentaroFMCG } from '@/goods/rules/merchants/merchantHelpers';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { Separator } from '@/ui/components/Separator';
import { AppliedPromotions } from './AppliedPromotions';

interface SubtotalProps {
  merchant?: Partial<MerchantRecord>;
  vouchers?: readonly VoucherRecord[];
  /** The price of the goods, without fees. */
  amount?: number;
  /** True if this is shown below the totals of several suppliers. Those totals already include the discounts. */
  isAfterTotals?: boolean;
}

/** The price of the goods, and their promotions. */
export const Subtotal = ({ merchant = {}, vouchers = [], amount = 0, isAfterTotals }: SubtotalProps) => {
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
      {!isSimplified && hasDateNudge && isZentaroFMCG(merchant.code) && merchant.earliest_delivery_day ? (
        <>
          <Separator marginLeft={0} marginVertical={8} />
          <EarliestDeliveryWithFee merchant={merchant} />
        </>
      ) : null}
    </View>
  );
};

const styles = { block: { paddingHorizontal: 14 } };
