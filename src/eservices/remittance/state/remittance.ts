import { changePurchase } from '@/checkout/state/paymentDetailsSlice';
import type { Remittance } from '@/eservices/remittance/rules/groups';

/** The purchase in progress holds all that was entered, and the form that is open. */
export const keepRemittance = (selectedMerchant: Remittance) => changePurchase({ selectedMerchant });
