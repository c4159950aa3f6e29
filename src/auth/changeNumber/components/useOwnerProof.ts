import { useEffect } from 'react';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { isOwnerProved } from '@/auth/state/numberChangeProof';
import { useNavigation } from '@/core/useNavigation';
import { Toast } from '@/ui/overlays/Toast';

/** Sends whoever has not proved the account back to where a change of number begins: on opening, and when called. */
export const useOwnerProof = (oldNumber: string) => {
  const navigation = useNavigation();
  const hasProof = () => {
    if (isOwnerProved(oldNumber)) return true;
    Toast({ message: texts.PROVE_IT_IS_YOURS, kind: 'note' });
    navigation.navigate('ChangeNumberScreen');
    return false;
  };
  useEffect(() => void hasProof(), []);
  return hasProof;
};
