import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { RemittancePartnerRecord } from '@/contract/records/remittance';
import { dispatch } from '@/core/state/store';
import { removePictures } from './pictures';

/** Nothing of a purchase before goes with it, and nothing of another customer is left. */
export const beginRemittance = (partner: RemittancePartnerRecord, flow: string, eService: string) => {
  removePictures();
  dispatch(startPurchase({ eService, serviceType: serviceTypes.ESERV, selectedMerchant: { partner, flow } }));
};
