import { getCurrentTime } from '@/analytics/timing';
import { useAuthenticationBottomSheets } from '@/auth/payment/components/useAuthenticationBottomSheets';
import { MPIN_SOURCES } from '@/auth/rules/mpinSources';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { navigate } from '@/core/navigation';

const source = MPIN_SOURCES.CREATE;

/** Has the owner prove who it is, then opens the screen on which the first MPIN is chosen. */
export const useMpinSetup = () => {
  const { showVerificationOptionsBottomSheet, renderBottomSheets } = useAuthenticationBottomSheets({
    source,
    onTransactionAuthorized: () =>
      navigate('MPINStack', {
        screen: 'NominationScreen',
        params: { mobile: String(keyValueStore.get(storageKeys.CONTACT_NO)), startTime: getCurrentTime(), source },
      }),
  });
  return { setUpMpin: showVerificationOptionsBottomSheet, renderBottomSheets };
};
