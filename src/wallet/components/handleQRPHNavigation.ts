import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { navigate } from '@/core/navigation';
import { convertToPascalCase } from '@/core/values/textHelpers';

interface Entry {
  callEvent?: boolean;
  /** The status of the store's application for a QR code. It is empty if the store hasn't applied. */
  status?: string | null;
  screenName?: string;
  isTopUpFlow?: boolean;
}

/** Opens the store's own QR code. If the store hasn't applied for one, an introduction opens instead. */
export const handleQRPHNavigation = ({ callEvent = true, status, screenName, isTopUpFlow = false }: Entry) => {
  if (callEvent) {
    const { MY_QRPH, REQUEST_QRPH } = ButtonNames.PAY_LANDING;
    const button_name = convertToPascalCase(status ? MY_QRPH : REQUEST_QRPH);
    click_button({ parameters: { button_name, current_screen_name: screenName } });
  }
  if (isTopUpFlow) {
    navigate('AcceptQRPayments', { screen: 'QRPHTopUpOnboarding', params: { shouldFetchStatus: false } });
  } else if (status) {
    navigate('AcceptQRPayments', { screen: 'QRPHCodeActivity', params: { refNo: '' } });
  } else {
    navigate('AcceptQRPayments', { screen: 'QRPaymentsOnboarding', params: { shouldFetchStatus: false } });
  }
};
