import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { tokaraRoundedDown } from '@/core/values/money';
import { UserContext } from '@/profile/state/userContext';

/** The store's coins; first what they are, to an owner who hasn't been told. */
export const openWallet = () =>
  navigate('TokaraStack', {
    tokara: tokaraRoundedDown(UserContext.get().profileDetails.points),
    max_credits: 0,
    ttiTimeStart: getCurrentTime(),
  });
