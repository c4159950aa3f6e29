import type { SignUpRecord } from '@/auth/routes';
import type { AuthorizationFlow } from '@/auth/rules/authorizationFlow';
import { setUnauthorizedFlow } from '@/auth/state/signInMarks';
import type { Navigation } from '@/core/navigation';
import type { dispatch } from '@/core/state/store';

interface CodeStep {
  navigate: Navigation['navigate'];
  newRecord: SignUpRecord;
  /** In seconds. */
  ttiTimeStart: number;
  otherParams: { mobileNumber?: string; deliveryChannel?: string };
  dispatch: typeof dispatch;
  flow: AuthorizationFlow;
}

export const navigateToSelfSignUpVerifyOTP = ({
  navigate,
  newRecord,
  ttiTimeStart,
  otherParams,
  dispatch,
  flow,
}: CodeStep) => {
  setUnauthorizedFlow({ dispatch, unauthorizedFlow: flow });
  navigate('SelfSignUpVerifyOTP', { ...otherParams, record: newRecord, ttiTimeStart });
};
