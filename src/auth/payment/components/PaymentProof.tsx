import { useEffect } from 'react';
import type { Slots } from '@/core/feature';
import { useAuthenticationBottomSheets } from './useAuthenticationBottomSheets';

/** Asks the owner to verify their identity, as soon as this component is rendered. */
const PaymentProof = (callbacks: Slots['TransactionVerification']) => {
  const { showVerificationOptionsBottomSheet, renderBottomSheets } = useAuthenticationBottomSheets(callbacks);
  useEffect(showVerificationOptionsBottomSheet, []);
  return renderBottomSheets();
};

export default PaymentProof;
