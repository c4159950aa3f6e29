import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { slot } from '@/core/slots';
import { dispatch } from '@/core/state/store';
import { cancelTransaction } from '@/services/payments/heldTransaction';
import { transaction, transactionSlice } from '@/services/state/transactionSlice';
import { Boundary } from '@/ui/components/Boundary';

declare module '@/core/feature' {
  interface Slots {
    /** Lets the owner prove a held payment, from the choice of a way on. It is drawn as long as one waits. */
    TransactionVerification: {
      onTransactionAuthorized: () => void;
      /** The owner has left without a proof. */
      onClosed: () => void;
    };
  }
}

/** The payment's own screen settles first. */
const pause = 1500;

const authorize = () => dispatch(transaction({ isTransactionAuthorized: true }));

/** Asks the owner to prove a payment that the back end holds. One that is left unproved doesn't keep the next from asking. */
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
