import { useRef } from 'react';
import { getCurrentTime } from '@/analytics/timing';
import { useCallBackRequest } from '@/auth/mpin/requests/useCallBackRequest';
import { MPIN_COMMON_MESSAGES } from '@/auth/rules/mpinScreenTexts';
import { useTellInFront } from '@/core/screenFocus';
import { useNavigation } from '@/core/useNavigation';
import { usePending } from '@/core/usePending';
import { tellFailure } from '@/services/requests/tellFailure';

/** Asks the call centre to call the owner about a forgotten MPIN. Opens a confirmation when the request has arrived. */
export const useAskForCall = () => {
  const navigation = useNavigation();
  const startTime = useRef(0);
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const request = useCallBackRequest({
    onCompleted: () => tellInFront(() => navigation.navigate('FileTicket', { startTime: startTime.current })),
    onFailed: tellFailure,
  });
  const askForCall = (isSignedOut: boolean, mobile?: string) => {
    startTime.current = getCurrentTime();
    return waitFor(MPIN_COMMON_MESSAGES.RESET_REQUEST_LOADING, () => request(isSignedOut, mobile));
  };
  return { askForCall, pending };
};
