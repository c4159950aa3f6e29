import { memo } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { sections } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import { featureFlagKeys } from '@/contract/names/featureFlagKeys';
import { iconNames } from '@/contract/names/iconNames';
import { screenNames } from '@/contract/names/screenNames';
import { appStrings } from '@/core/appStrings';
import { payOutbound } from '@/core/appTexts/ordering';
import { navigate } from '@/core/navigation';
import { isFeatureEnabled } from '@/core/state/featureFlags';
import { featureFlagsSlice } from '@/core/state/featureFlagsSlice';
import { texts } from '@/home/texts';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { openCashManager } from '@/storetools/components/openCashManager';
import { openPaySuppliers } from '@/suppliers/components/openPaySuppliers';
import { createStyles } from '@/ui/theme/createStyles';
import { links as walletLinks } from '@/wallet/links';
import { DisplayServicesItems } from './DisplayServicesItems';
import type { ServiceShortcut } from './shortcuts';

interface NewHomeScreenServicesHeaderProps {
  screenName?: string;
  merchantId?: string;
  ledraState?: string;
}

interface PayShortcut extends ServiceShortcut {
  flag: keyof typeof featureFlagKeys;
  open: () => void;
}

const shortcut = (
  type: keyof typeof ButtonNames & string,
  flag: PayShortcut['flag'],
  label: string,
  icon: string,
  open: () => void,
): PayShortcut => ({ type, flag, label, icon, open, width: 18, version: 2, testId: `home-pay-${type.toLowerCase()}` });

const scan = () =>
  navigate('UniversalScannerStack', {
    screen: 'ScanQRCode',
    params: { startTime: getCurrentTime(), qrUseCase: false },
  });

const shortcuts: readonly PayShortcut[] = [
  shortcut('QRPH', 'IS_MY_QRPH_ENABLED', texts.MY_QRPH, iconNames.QR_CODE, walletLinks.navigateToQRPH),
  shortcut('PAY_SUPPLIERS', 'PAY_YOUR_SUPPLIERS', payOutbound, iconNames.STORE, openPaySuppliers),
  shortcut('SCAN_QR_BUTTON', 'IS_SCAN_TO_PAY_ENABLED', texts.SCAN_QR, 'scan', scan),
  shortcut('WALLET', 'IS_TOKARA_ENABLED', appStrings.WALLET, 'wallet', walletLinks.navigateToWalletSummaryActivity),
  shortcut('MANAGE_MY_MONEY_BUTTON', 'CASH_MANAGER', texts.MY_MONEY, 'coins', () =>
    openCashManager(screenNames.MerchantSelection),
  ),
];

/**
 * Shortcuts for paying and for taking payments, in a row that scrolls sideways. The top-up isn't in this row, because
 * it has its own button.
 */
export const NewHomeScreenServicesHeader = memo(({ screenName = '' }: NewHomeScreenServicesHeaderProps) => {
  const styles = useStyles();
  const flags = useSelector(featureFlagsSlice.selectors.featureFlags);
  const { QRPH_COUNT } = useSelector(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  const shown = shortcuts.filter(({ flag }) => isFeatureEnabled(flags, featureFlagKeys[flag]));
  const press = (type: string) => {
    shown.find((item) => item.type === type)?.open();
    click_button({
      parameters: {
        button_name: ButtonNames[type as 'QRPH'],
        current_screen_name: screenName,
        section: sections.PAY,
        ...(type === 'QRPH' && { status: QRPH_COUNT ? ButtonNames.WITH_QRPH : ButtonNames.NO_QRPH }),
      },
    });
  };
  if (!shown.length) return null;
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.block}
      contentContainerStyle={styles.list}
    >
      {shown.map((item) => (
        <DisplayServicesItems key={item.type} item={item} handleItemClick={press} screenName={screenName} />
      ))}
    </ScrollView>
  );
});

const useStyles = createStyles((theme) => ({
  block: { backgroundColor: theme.surface },
  list: { gap: 8, paddingHorizontal: 12, paddingTop: 12, paddingBottom: 12 },
}));
