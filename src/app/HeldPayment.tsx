import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { slot } from '@/core/slots';
import { dispatch } from '@/core/state/store';
import { cancelTransaction } from '@/services/payments/heldTransaction';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';
import { Boundary } from '@/ui/components/Boundary';

declare module '@/core/feature' {
  interface Slots {
    /**
     * Asks the owner to verify a payment that is on hold. The app renders this component only while there is such a
     * payment.
     */
    TransactionVerification: {
      onTransactionAuthorized: () => void;
      /** Called when the owner leaves without verifying the payment. */
      onClosed: () => void;
    };
  }
}

/**
 * The app waits this many milliseconds before it asks for the verification, because the screen that has sent the
 * payment still changes for a moment.
 */
const pause = 1500;

const authorize = () => dispatch(transaction({ isTransactionAuthorized: true }));

/**
 * Asks the owner to verify a payment that the back end has put on hold. If the owner closes the verification,
 * `cancelTransaction` tells the screen that has sent the payment.
 */
export const HeldPayment = () => {
  const isHeld = useSelector(transactionSlice.selectors.isAuthorizeTransaction);
  const [isAsked, setAsked] = useState(false);
  const Verification = slot('TransactionVerification');

  useEffect(() => {
    if (!isHeld) return setAsked(false);
    const timer = setTimeout(() => (Verification ? setAsked(true) : cancelTransaction()), pause);
    return () => clearTimeout(timer);
  }, [isHeld, Verification]);

  if (!isAsked || !Verification) return null;
  return (
    <Boundary onFault={cancelTransaction}>
      <Verification onTransactionAuthorized={authorize} onClosed={cancelTransaction} />
    </Boundary>
  );
};
