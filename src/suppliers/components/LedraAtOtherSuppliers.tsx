import { useMemo, useState, useSyncExternalStore } from 'react';
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { select_merchant } from '@/analytics/events/browsing';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { keyValueStore } from '@/core/keyValueStore';
import { getFeatureFlagStatus, isFeatureFlagStatusInActive } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { useGetPaySuppliers } from '@/suppliers/requests/useGetPaySuppliers';
import { arePaySuppliersUnlocked } from '@/suppliers/rules/arePaySuppliersUnlocked';
import { getSuppliersForCredit } from '@/suppliers/rules/supplierSections';
import { supplierTexts as texts } from '@/suppliers/texts';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { RowsLoader } from '@/ui/loaders/RowsLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { InViewport } from '@/ui/viewport/InViewport';
import { useCashLoanEntry } from './cashLoan/useCashLoanEntry';
import { Downtime } from './Downtime';
import { openSupplierScanner } from './openPaySuppliers';
import { SupplierRow } from './SupplierRow';

interface LedraAtOtherSuppliersProps {
  current_screen_name: string;
}

/** The list shows this number of suppliers first, and adds the same number when the owner scrolls near its end. */
const step = 10;

/** A section below a list of suppliers. It shows other suppliers that the owner can pay with store credit. */
export const LedraAtOtherSuppliers = ({ current_screen_name }: LedraAtOtherSuppliersProps) => {
  const styles = useStyles();
  const statuses = useSelector(featureFlagsSlice.selectors.featureFlagStatus);
  const isOpen = useSyncExternalStore(keyValueStore.follow, arePaySuppliersUnlocked);
  const [count, setCount] = useState(step);

  const { loaded, popularSuppliers, outboundSuppliers } = useGetPaySuppliers();
  const suppliers = useMemo(
    () => getSuppliersForCredit(popularSuppliers, outboundSuppliers),
    [popularSuppliers, outboundSuppliers],
  );

  const { entry: cashLoan, isOutboundError } = useCashLoanEntry(current_screen_name, styles.rimbo);

  const onPressSupplier = (merchant_name: string) => {
    openSupplierScanner();
    select_merchant().runEventSelectMerchant({
      merchant_id: '',
      merchant_name,
      state: isOpen ? 'UNLOCKED' : 'LOCKED',
      current_screen_name,
    });
  };

  const status = getFeatureFlagStatus(statuses, featureFlagKeys.IS_SCAN_TO_PAY_ENABLED);
  const isDown = isOutboundError || isFeatureFlagStatusInActive(status);
  const heading = (
    <Text style={styles.heading} accessibilityRole="header">
      {texts.OR_USE_LEDRA_AT_OTHER_SUPPLIERS}
    </Text>
  );
  if (isDown) {
    return (
      <View style={styles.block}>
        {heading}
        <Downtime
          title={isOutboundError ? undefined : texts.SOME_SUPPLIERS_WILL_BE_BACK_SOON}
          customStyles={styles.notice}
        />
      </View>
    );
  }
  // If there is nothing to show, hide the heading, too.
  if (loaded.status === 'loaded' && !suppliers.length && !cashLoan) return null;
  return (
    <View style={styles.block}>
      {heading}
      {loaded.status === 'loading' && (
        <View style={styles.loading}>
          <RowsLoader count={2} height={61} />
        </View>
      )}
      {loaded.status === 'failed' && (
        <LoadFailed isSmall text={texts.SUPPLIERS_NOT_LOADED} onTryAgain={loaded.reload} />
      )}
      {suppliers.slice(0, count).map(({ name, merchant_name, image }) => (
        <SupplierRow
          key={merchant_name}
          name={name}
          image={image}
          onPress={() => onPressSupplier(name)}
          action={
            isOpen ? undefined : (
              <View style={styles.unlock}>
                <Text style={styles.unlockLabel}>{texts.UNLOCK}</Text>
                <FAIcon icon={iconNames.CHEVRON_RIGHT} size={12} color={styles.unlockLabel.color} />
              </View>
            )
          }
        >
          <View style={styles.note}>
            <ZTIcons icon={illustrationNames.LEDRA_ICON} width={16} height={16} />
            <Text style={styles.noteText}>{texts.USE_LEDRA_IN_STORE}</Text>
          </View>
        </SupplierRow>
      ))}
      {suppliers.length > count && (
        <InViewport key={count} preTriggerRatio={1} onEnter={() => setCount(count + step)} style={styles.more} />
      )}
      {cashLoan}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  block: {
    paddingTop: 12,
    paddingBottom: 16,
    borderTopWidth: 8,
    borderColor: theme.backgroundColor,
    backgroundColor: theme.surface,
  },
  heading: { ...Typography.boldText, ...TextSize.lead, paddingBottom: 8, paddingHorizontal: 14, color: theme.textHigh },
  notice: { backgroundColor: theme.surface },
  loading: { paddingHorizontal: 14 },
  note: { ...Containers.rowStartCenter, gap: 6 },
  noteText: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  unlock: { ...Containers.rowStartCenter, gap: 6 },
  unlockLabel: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
  more: { height: 61 },
  rimbo: { marginHorizontal: 14, paddingHorizontal: 0, borderWidth: 0 },
}));
