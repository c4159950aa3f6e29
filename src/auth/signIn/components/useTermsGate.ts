import { useRef } from 'react';
import { useAuthContext } from '@/core/session';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

/**
 * Runs an action if the owner has accepted the terms. Otherwise it shows the terms, and the owner has to press again.
 */
export const useTermsGate = () => {
  const termsSheet = useRef<BottomSheet>(null);
  const { isTermsAccepted } = useAuthContext();
  const handleIsTermsPrivacyChecked = (action: () => void) => {
    if (isTermsAccepted) action();
    else showBottomSheetByRef(termsSheet);
  };
  return { termsSheet, handleIsTermsPrivacyChecked };
};
