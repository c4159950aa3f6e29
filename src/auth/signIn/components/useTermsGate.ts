import { useRef } from 'react';
import { useAuthContext } from '@/core/session';
import type { BottomSheet } from '@/ui/overlays/BottomSheet';
import { showBottomSheetByRef } from '@/ui/overlays/bottomSheetHelpers';

/** Lets a press through once the terms are accepted. Until then it opens their sheet, and the owner presses again. */
export const useTermsGate = () => {
  const termsSheet = useRef<BottomSheet>(null);
  const { isTermsAccepted } = useAuthContext();
  const handleIsTermsPrivacyChecked = (action: () => void) => {
    if (isTermsAccepted) action();
    else showBottomSheetByRef(termsSheet);
  };
  return { termsSheet, handleIsTermsPrivacyChecked };
};
