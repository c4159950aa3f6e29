import { SHOW_MPIN_SETUP_REMINDER, SKIP_MPIN_SETUP_REMINDER } from '@/auth/requests/authGraphqlDocuments';
import { isEmpty } from '@/core/values/isEmpty';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';

interface Callbacks<Result> {
  onCompleted?: (result: Result) => void;
  onError?: (error: RequestFailure) => void;
}

/** Asks the server whether the app should remind the owner to set up an MPIN. */
export const useShowMPINSetupReminder = ({ onCompleted, onError }: Callbacks<boolean> = {}) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: { showReminder?: boolean | null } | null }>({
    query: SHOW_MPIN_SETUP_REMINDER,
    location: 'SHOW_MPIN_SETUP_REMINDER',
    onCompleted: ({ response }) => onCompleted?.(Boolean(response?.showReminder)),
    onError: (error) => {
      Toast({ message: error.message, isShort: false });
      onError?.(error);
    },
  });
  return { callShowMPINSetupReminder: () => queryData(), loading };
};

/** Records that the owner has postponed the reminder. */
export const useSkipMPINSetupReminder = ({ onCompleted, onError }: Callbacks<object> = {}) => {
  const { queryData, loading } = useZTMutation<{ response?: object | null }>({
    query: SKIP_MPIN_SETUP_REMINDER,
    location: 'SKIP_MPIN_SETUP_REMINDER',
    onCompleted: ({ response }) => {
      if (isEmpty(response)) Toast({ message: 'No Response on skip MPIN Setup', isShort: false });
      else onCompleted?.(response as object);
    },
    onError: (error) => {
      Toast({ message: `Skip MPIN: ${error.message}`, isShort: false });
      onError?.(error);
    },
  });
  return { callSkipMPINSetupReminder: () => queryData(), loading };
};
