import { select_merchant } from '@/analytics/events/browsing';
import { getCurrentTime } from '@/analytics/timing';
import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import { SupplierTypes } from '@/contract/eServices';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import type { Payee } from '@/contract/records/payment';
import { QRTypes } from '@/contract/scanner';
import { eServiceTypes } from '@/contract/settings';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { dispatch } from '@/core/state/store';

interface ChosenSupplier {
  /** If true, a store that has never paid a supplier sees the list of suppliers first. */
  checkForTransaction?: boolean;
  supplier?: Payee & { type?: string };
  screenName?: string;
  isPopularSection?: boolean;
  /** If true, an event reports which supplier the owner has chosen. For a biller, this event is always sent. */
  callEvent?: boolean;
}

const { PaySuppliersHome } = screenNames.PayOutbound;
const { ScanQRCode } = screenNames.ScanQRCode;

/** Opens a form if the supplier is paid like a bill. For all other suppliers, it opens the scanner. */
export const handlePaySupplierNavigation = ({
  checkForTransaction = false,
  supplier = {},
  screenName: current_screen_name = '',
  isPopularSection = false,
  callEvent = false,
}: ChosenSupplier = {}) => {
  const startTime = getCurrentTime();
  const isBiller = supplier.type === SupplierTypes.brivo;
  const callSelectMerchantEvent = (nextScreen: string) =>
    select_merchant().runEventSelectMerchant({
      merchant_id: supplier.id,
      merchant_name: supplier.name,
      pay_suppliers_section:
        (isPopularSection && 'PopularSuppliers') || (isBiller ? 'EnterBillingDetails' : ScanQRCode),
      current_screen_name,
      nextScreen,
    });

  if (isBiller) {
    callSelectMerchantEvent('BillsPayment');
    const eService = eServiceTypes.DB_BILLERS;
    dispatch(startPurchase({ selectedMerchant: { ...supplier, eService }, eService, serviceType: serviceTypes.ESERV }));
    return navigate('BillersStack', {
      screen: 'BillsPayment',
      params: { showWalletDetails: true, ttiTimeStart: startTime },
    });
  }
  const isFirst = checkForTransaction && !keyValueStore.getBoolean(storageKeys.HAS_ONE_PAYBOUND_ACTIVITY);
  if (callEvent) callSelectMerchantEvent(isFirst ? PaySuppliersHome : ScanQRCode);
  if (isFirst) {
    return navigate('BillersStack', {
      screen: PaySuppliersHome,
      params: { ttiTimeStart: startTime, shouldGoBack: true },
    });
  }
  navigate('UniversalScannerStack', { screen: ScanQRCode, params: { startTime, qrUseCase: QRTypes.LEDRA_OUTBOUND } });
};
