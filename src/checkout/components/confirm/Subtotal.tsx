import { View } from 'react-native';
import { bundleTexts } from '@/cart/bundleTexts';
import { minimumTexts } from '@/cart/minimumTexts';
import { ATC_UPTRADE_BUNDLE_REBATE_VALUE } from '@/cart/rules/uptrade';
import { useGetIsSimplifiedOrderingFlow } from '@/catalog/components/price/useGetIsSimplifiedOrderingFlow';
import { isZentaroFMCG } from '@/catalog/rules/merchantHelpers';
import { DeliveryDateLine } from '@/checkout/components/summary/DeliveryDateLine';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { confirmTexts as texts } from '@/checkout/confirmTexts';
import { featureFlagKeys } from '@/contract/featureFlagKeys';
import { PromoType } from '@/contract/promotions';
import type { MerchantRecord } from '@/contract/records/merchant';
import type { VoucherRecord } from '@/contract/records/voucher';
import { dateFormats } from '@/core/dateFormats';
import { formatDate } from '@/core/dates';
import { useGetFeatureFlag } from '@/core/featureFlags';
import { getFormattedPesos } from '@/core/values/money';
import { Separator } from '@/ui/components/Separator';
import { AppliedPromo, AppliedPromotions } from './AppliedPromotions';

interface SubtotalProps {
  merchant?: Partial<MerchantRecord>;
  vouchers?: readonly VoucherRecord[];
  /** Of the goods, without fees. */
  amount?: number;
  /** The cart has a bundle that earns coins. */
  fromCashbackBundle?: boolean;
}

const cashbackBundle = {
  voucher_code: bundleTexts.CASHBACK_BUNDLE,
  totalRebateFromPromo: ATC_UPTRADE_BUNDLE_REBATE_VALUE,
  promo_type: PromoType.DYNAMIC_REBATE,
};

/** What the goods come to, and which promotions they have. */
export const Subtotal = ({ merchant = {}, vouchers = [], amount = 0, fromCashbackBundle = false }: SubtotalProps) => {
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const { flagEnabled: hasDateNudge } = useGetFeatureFlag(featureFlagKeys.DELIVERY_DATE_NUDGE);
  const earliest = formatDate(merchant.earliest_delivery_day, dateFormats.ddddMMMD);
  return (
    <View style={styles.block}>
      {!isSimplified && <KeyValueText keyText={texts.SUBTOTAL} valueText={getFormattedPesos(amount)} />}
      <AppliedPromotions vouchers={vouchers} showSimplifiedOrderFlowStyles={isSimplified} />
      {fromCashbackBundle && <AppliedPromo voucher={cashbackBundle} index={vouchers.length + 1} />}
      {!isSimplified && hasDateNudge && isZentaroFMCG(merchant.code) && earliest ? (
        <>
          <Separator marginLeft={0} marginVertical={8} />
          <DeliveryDateLine prefix={`${minimumTexts.EARLIEST_DELIVERY}, `} date={earliest} />
        </>
      ) : null}
    </View>
  );
};

const styles = { block: { paddingHorizontal: 14 } };
