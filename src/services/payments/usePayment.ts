import { useState } from 'react';
import { useCaller } from '@/services/requests/useCaller';
import type { PaymentCallbacks, PaymentKind, Purchase } from './paymentKind';
import { payOnce } from './payOnce';
import type { Payer } from './turns';

/**
 * All payments are made with this hook. Call `pay` at each tap. It makes sure that a double tap pays only once.
 * `isPaying` is true until one of the callbacks gets the result.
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
