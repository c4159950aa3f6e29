import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { click_button } from '@/analytics/events/popups';
import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { SERVICES_HEADERS_ITEMS } from '@/contract/eServices';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { envConfig } from '@/core/settings/envConfig';
import { openServices } from '@/eservices/components/openServices';
import { billsActivatedSlice } from '@/eservices/state/billsActivatedSlice';
import { openPaySuppliers } from '@/suppliers/components/openPaySuppliers';
import { createStyles } from '@/ui/theme/createStyles';
import { navigateToQRPH } from '@/wallet/links';
import { DisplayServicesItems } from './DisplayServicesItems';
import { servicesHeaderShortcuts } from './shortcuts';
import { useServiceHeaderNavigation } from './useServiceHeaderNavigation';

interface ServicesHeaderProps {
  screenName?: string;
  merchantId?: string;
}

interface Way {
  open: () => void;
  /** The name of the button in events. The services without a name here report their own events. */
  buttonName?: string;
  parameters?: Readonly<Record<string, unknown>>;
}

/** The bar on the home screen with services that owners sell. */
export const ServicesHeader = memo(({ screenName = '' }: ServicesHeaderProps) => {
  const styles = useStyles();
  const { showBillsInServicesHeader } = useSelector(billsActivatedSlice.selectors.all);
  const { notActivatedModal, ...services } = useServiceHeaderNavigation({ screenName });

  const ways: Readonly<Record<string, Way>> = {
    [SERVICES_HEADERS_ITEMS.Tokara]: { open: services.navigateToTokaraTopUp },
    [envConfig.DB_TELCO]: { open: () => services.navigateToTelco() },
    [envConfig.DB_BILLERS]: { open: services.navigateToBillPayments },
    [envConfig.DB_WALLETS]: { open: services.navigateToWallets },
    [envConfig.MORE]: { open: openServices, buttonName: envConfig.MORE },
    [SERVICES_HEADERS_ITEMS.BrivoQRPH]: { open: navigateToQRPH, buttonName: ButtonNames.ScanQRCode.MY_BRIVO_QRPH },
    [SERVICES_HEADERS_ITEMS.Order]: { open: navigateToBuyLandingPage, buttonName: ButtonNames.ORDER_SHORTCUT },
    [SERVICES_HEADERS_ITEMS.PayOutbound]: {
      open: openPaySuppliers,
      buttonName: ButtonNames.PAY_OUTBOUND,
      parameters: { nextScreen: screenNames.PayOutbound.PaySuppliersHome },
    },
  };
  const handleItemClick = (type: string) => {
    const way = ways[type];
    way?.open();
    if (!way?.buttonName) return;
    click_button({
      parameters: { 'Button Name': way.buttonName, current_screen_name: screenName, ...way.parameters },
    });
  };
  return (
    <View style={styles.bar}>
      {servicesHeaderShortcuts.map((item) => (
        <DisplayServicesItems
          key={item.type}
          item={item}
          // Show the shortcut for bills until the server says that the store can't use it.
          showBills={showBillsInServicesHeader !== false}
          handleItemClick={handleItemClick}
          screenName={screenName}
        />
      ))}
      {notActivatedModal}
    </View>
  );
});

const useStyles = createStyles(() => ({ bar: { flexDirection: 'row', paddingHorizontal: 4, paddingBottom: 8 } }));
