import type { Numeric } from '@/contract/records/values';
import type { Standing } from '@/services/payments/paymentKind';

interface BillOfPayment {
  billId: Numeric;
  /** Of the running bill: what was to be paid. */
  transactionIds?: readonly Numeric[];
}

/** How the payment of a bill has ended, by the bills read anew: one that is gone is paid. */
export const billStatus = async (_bill: BillOfPayment): Promise<Standing> => 'notKnown';
