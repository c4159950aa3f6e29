import { useState } from 'react';
import { useCaller } from '@/services/requests/useCaller';
import type { PaymentCallbacks, PaymentKind, Purchase } from './paymentKind';
import { type Payer, payOnce } from './payOnce';

/**
 * The one way to pay. `pay` may be called as often as the owner taps: money moves once, and one of the callbacks tells
 * how the payment stands. It ends when that is told.
 */
export const usePayment = <Answer, Details = undefined>(
  kind: PaymentKind<Answer, Details>,
  callbacks: PaymentCallbacks<Answer, Details>,
) => {
  const [isPaying, setPaying] = useState(false);
  const caller = useCaller(callbacks);
  const [payer] = useState((): Payer<Answer, Details> => ({ caller, setPaying }));
  return { pay: (purchase: Purchase<Details>) => payOnce(kind, purchase, payer), isPaying };
};
