import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentTime } from '@/analytics/timing';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import type { PaySupplier } from '@/contract/records/supplier';
import { navigate } from '@/core/navigation';
import { getFeatureFlagStatus, isFeatureFlagStatusInActive } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { orderBy } from '@/core/values/orderBy';
import { toBoolean } from '@/core/values/typeTests';
import { handlePaySupplierNavigation } from '@/scanner/components/suppliers/handlePaySupplierNavigation';
import { useCashLoanEntry } from '@/suppliers/components/cashLoan/useCashLoanEntry';
import { Downtime } from '@/suppliers/components/Downtime';
import { supplierTexts } from '@/suppliers/texts';
import { sectionTexts as texts } from '@/wallet/sectionTexts';
import { payLandingTestIds as ids } from '@/wallet/testIds';
import { Section } from './Section';
import { SupplierTiles, shownSuppliers } from './SupplierTiles';

interface SuppliersSectionProps {
  screenName?: string;
  popularSuppliers?: readonly PaySupplier[];
  outboundSuppliers?: readonly PaySupplier[];
  loading?: boolean;
  showSeparator?: boolean;
  /** Shown in place of the suppliers until the owner has taken the tour about paying them. */
  lockedCard?: ReactNode;
}

const nameSorter = ({ display_name, name }: PaySupplier) => (display_name ?? name ?? '').toLowerCase();

/** Suppliers who don't sell in the app. The pay tab, the wallet and store credit show them. */
export const SuppliersSection = ({
  screenName = '',
  popularSuppliers = [],
  outboundSuppliers = [],
  loading = false,
  showSeparator = true,
  lockedCard,
}: SuppliersSectionProps) => {
  const statuses = useSelector(featureFlagsSlice.selectors.featureFlagStatus);
  const status = getFeatureFlagStatus(statuses, featureFlagKeys.IS_SCAN_TO_PAY_ENABLED);
  const cashLoan = useCashLoanEntry(screenName, styles.cashLoan);
  const open = (supplier?: PaySupplier) => {
    if (supplier) return handlePaySupplierNavigation({ supplier, callEvent: true, isPopularSection: true, screenName });
    navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });
  };
  const content = () => {
    if (isFeatureFlagStatusInActive(status)) return <Downtime title={supplierTexts.SOME_SUPPLIERS_WILL_BE_BACK_SOON} />;
    if (lockedCard) return lockedCard;
    const payable = [...popularSuppliers, ...outboundSuppliers].filter(({ is_enabled }) => toBoolean(is_enabled));
    const known = new Map(payable.reverse().map((supplier) => [supplier.merchant_name ?? supplier.name, supplier]));
    const best = [...known.values()].reverse().slice(0, shownSuppliers);
    return (
      <>
        <SupplierTiles suppliers={orderBy(best, [nameSorter])} loading={loading} onPress={open} />
        {cashLoan.isOutboundError ? <Downtime /> : cashLoan.entry}
      </>
    );
  };
  return (
    <Section title={texts.PAY_AT_SUPPLIERS} showSeparator={showSeparator} testID={ids.PAY_AT_SUPPLIERS}>
      <View>{content()}</View>
    </Section>
  );
};

const styles = { cashLoan: { marginTop: 12, marginHorizontal: 14 } };
