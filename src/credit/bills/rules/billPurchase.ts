import { serviceTypes } from '@/checkout/rules/payment/paymentServiceConstants';
import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import type { LedraBillRecord } from '@/contract/records/credit';
import type { PaymentInProgress } from '@/contract/records/payment';
import { eServiceTypes } from '@/contract/settings';
import { productNames } from '@/core/productNames';
import { toNumber } from '@/core/values/numbers';
import { transactionIds } from '@/credit/rules/transactionIds';
import { texts } from '@/credit/texts';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';

/** Describes the payment of a bill as a purchase, for the payment screens. */
export const billPurchase = (bill: LedraBillRecord): PaymentInProgress => {
  const amount = toNumber(bill.total_loan_amount);
  const isCurrentBill = isCurrentRunningBill(bill.id);
  const name = `${productNames.Ledra} ${texts.BILL_CAPITAL}`;
  return {
    eService: eServiceTypes.DB_LEDRA,
    serviceType: serviceTypes.LEDRA_BILL,
    billingStatus: false,
    amount,
    amountInfo: { principalAmount: amount, totalAmount: amount, modeValue: amount },
    selectedMerchant: {
      billId: bill.id,
      transactionIds: transactionIds(bill.credit_transaction_ids),
      planId: toNumber(bill.ledra_installment_credit_info_id) || undefined,
      name: isCurrentBill ? name : `${name} #${bill.id}`,
      isCurrentBill,
      fetchLinkedAccounts: true,
      genericIcon: illustrationNames.LEDRA_ICON,
    },
  };
};
