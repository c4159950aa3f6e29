import { useEffect } from 'react';
import { accountSecurityTexts as texts } from '@/auth/accountSecurityTexts';
import { isOwnerProved } from '@/auth/state/numberChangeProof';
import { useNavigation } from '@/core/useNavigation';
import { Toast } from '@/ui/overlays/Toast';

/**
 * Checks whether the owner has verified their identity. If not, the number change starts again. The check runs when the
 * screen opens, and each time the returned function is called.
 */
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
