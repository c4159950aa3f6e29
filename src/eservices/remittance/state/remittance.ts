import { changePurchase } from '@/checkout/state/paymentDetailsSlice';
import type { Remittance } from '@/eservices/remittance/rules/groups';

/** Stores the remittance in the purchase in progress, with all entries and the open form. */
export const keepRemittance = (selectedMerchant: Remittance) => changePurchase({ selectedMerchant });
