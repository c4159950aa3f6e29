import { type MpinStatus, type MpinSummary, mpinSummary } from '@/auth/mpin/rules/mpinSummary';
import { getSession } from '@/core/session';
import { getAccessToken } from '@/core/session/tokens';
import { GET_MPIN_STATUS } from '@/profile/requests/startDocuments';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';
import { Toast } from '@/ui/overlays/Toast';

interface Callbacks {
  onError?: (error: RequestFailure) => void;
}
interface AtStart extends Callbacks {
  onAppOpen: true;
  onCompleted?: (status: MpinStatus) => void;
}
interface OnScreen extends Callbacks {
  onAppOpen?: false;
  onCompleted?: (summary: MpinSummary) => void;
}

/**
 * Loads the status of the store's MPIN. At the start of the app, `onCompleted` gets the whole answer. On a screen, it
 * gets a summary.
 */
export const useGetMpinStatus = (options: AtStart | OnScreen = {}) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: MpinStatus | null }>({
    query: GET_MPIN_STATUS,
    location: 'GET_MPIN_STATUS',
    onCompleted: ({ response }) => {
      const answer = response ?? {};
      if (options.onAppOpen) options.onCompleted?.(answer);
      else options.onCompleted?.(mpinSummary(answer));
    },
    onError: (error) => {
      // At the start, show the error only while the app still waits for this answer.
      if (!options.onAppOpen || getSession().mpin === 'asking') Toast({ message: error.message, isShort: false });
      options.onError?.(error);
    },
  });
  const callGetMpinStatus = () => {
    if (getAccessToken()) queryData();
  };
  return { callGetMpinStatus, loading };
};
