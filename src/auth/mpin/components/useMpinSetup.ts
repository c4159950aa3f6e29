import { getCurrentTime } from '@/analytics/timing';
import { useAuthenticationBottomSheets } from '@/auth/payment/components/useAuthenticationBottomSheets';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';

const source = MPIN_SOURCES.CREATE;

/** Asks the owner to verify their identity, and then opens the screen for choosing the first MPIN. */
export const useMpinSetup = () => {
  const { showVerificationOptionsBottomSheet, renderBottomSheets } = useAuthenticationBottomSheets({
    source,
    onTransactionAuthorized: () =>
      navigate('MPINStack', {
        screen: 'NominationScreen',
        params: { mobile: String(keyValueStore.get(storageKeys.CONTACT_NO)), startTime: getCurrentTime(), source },
      }),
  });
  return { setUpMpin: () => showVerificationOptionsBottomSheet(), renderBottomSheets };
};
