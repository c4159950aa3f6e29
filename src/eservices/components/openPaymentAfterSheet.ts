import { setTTIStartTime } from '@/analytics/timing';
import { storageKeys } from '@/contract/names/storageKeys';
import { markPlace, navigate } from '@/core/navigation';

/** In milliseconds. The sheet needs this time to close. */
const pause = 400;

/**
 * Opens the payment of a sale when the sheet that asked about it has closed. If a link has opened another screen since,
 * this does nothing, because the current purchase may be another one.
 */
export const openPaymentAfterSheet = async (params = {}) => {
  const goOn = markPlace();
  await new Promise((resolve) => setTimeout(resolve, pause));
  goOn(() => {
    setTTIStartTime({ key: storageKeys.TTI_START_PAYMENT_ACTIVITY });
    navigate('PaymentDetailsStack', { screen: 'PaymentDetails', ...params });
  });
};
