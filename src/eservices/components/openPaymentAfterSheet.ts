import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { markPlace, navigate } from '@/core/navigation';

/** In milliseconds. The sheet needs this time to close. */
const pause = 400;

/**
 * Waits until the sheet in which the owner confirmed a sale has closed, and then opens the payment. If a link opens
 * another screen meanwhile, the payment doesn't open, because the owner may have begun another purchase on that
 * screen.
 */
export const openPaymentAfterSheet = async (params = {}) => {
  const goOn = markPlace();
  await new Promise((resolve) => setTimeout(resolve, pause));
  goOn(() => {
    setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
    navigate('PaymentDetailsStack', { screen: 'PaymentDetails', ...params });
  });
};
