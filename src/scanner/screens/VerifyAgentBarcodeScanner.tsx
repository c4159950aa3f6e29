import { QRTypes } from '@/contract/scanner';
import type { ScreenProps } from '@/core/feature';
import ScanQRCode from './ScanQRCode';

const params = { qrUseCase: QRTypes.PERSONNEL_VERIFICATION };

/** The scanner for agents' codes, inside the stack that verifies agents. */
const VerifyAgentBarcodeScanner = ({ route, navigation }: ScreenProps<'VerifyAgentBarcodeScanner'>) => (
  <ScanQRCode route={{ ...route, params }} navigation={navigation} />
);

export default VerifyAgentBarcodeScanner;
