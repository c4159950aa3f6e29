import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { RemittancePartnerRecord } from '@/contract/records/remittance';
import { dispatch } from '@/core/state/store';
import { removePictures } from './pictures';

/** Starts a remittance without anything from earlier purchases or customers. */
export const beginRemittance = (partner: RemittancePartnerRecord, flow: string, eService: string) => {
  removePictures();
  dispatch(startPurchase({ eService, serviceType: serviceTypes.ESERV, selectedMerchant: { partner, flow } }));
};
