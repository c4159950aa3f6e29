import { getCurrentTime } from '@/analytics/timing';
import { QRTypes } from '@/contract/scanner';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';
import { links } from '@/suppliers/links';

const scanSupplier = () =>
  navigate('UniversalScannerStack', {
    screen: 'ScanQRCode',
    params: { startTime: getCurrentTime(), qrUseCase: QRTypes.LEDRA_OUTBOUND },
  });

/** Suppliers who are paid by their codes: whoever has never done it is shown how first. */
export const openSupplierScanner = () => {
  if (keyValueStore.getBoolean(storageKeys.IS_SCAN2PAY_SUPPLIERS_ONBOARDED)) scanSupplier();
  else navigate('LD2AwarenessStack');
};

/** A store that has paid a supplier before goes straight to the scanner, the others to the list of suppliers. */
export const openPaySuppliers = () => {
  if (keyValueStore.getBoolean(storageKeys.HAS_ONE_PAYBOUND_ACTIVITY)) scanSupplier();
  else links.navigateToPayOutboundMerchantList();
};
