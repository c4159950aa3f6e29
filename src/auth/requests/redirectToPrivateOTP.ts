import { log, recordError } from '@/platform/crashReports';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { Toast } from '@/ui/components/Toast';

interface FailedOperation {
  error?: RequestFailure | null;
  /** Names the caller in the log, and before each toast. */
  location?: string;
  showToast?: boolean;
  errorCallback?: (message: string) => void;
  networkErrorCallBack?: () => void;
}

const prefix = 'GraphQL error: ';

/** An account that is still being set up has none of most things: no news to its owner. */
const untold = [
  'Account not found',
  'Account not found!',
  'GraphQL error: Account not found',
  'GraphQL error: Account not found!',
  'GraphQL error: Account not found GraphQL error: Account not found!',
];

/** The last step of a failed GraphQL call: records it, and tells the caller of a network failure or of a refusal. */
export const redirectToPrivateOTP = ({
  error,
  location = '',
  showToast = false,
  errorCallback,
  networkErrorCallBack,
}: FailedOperation) => {
  if (error) {
    log(`useRedirectVeriftyOTP: ${location} - ${error}`);
    recordError(error);
  }
  for (const { message, data } of (showToast && error?.graphQLErrors) || []) {
    const text = (data?.error as { message?: string } | undefined)?.message || message;
    if (text && !untold.includes(text)) Toast({ message: location ? `${location}: ${text}` : text });
  }
  if (error?.networkError) networkErrorCallBack?.();
  else errorCallback?.((error?.message ?? '').replace(prefix, ''));
};
