import { getCurrentTime } from '@/analytics/timing';
import { navigate } from '@/core/navigation';
import { tokaraRoundedDown } from '@/core/values/money';
import { UserContext } from '@/profile/state/userContext';

/** Opens the store's wallet. `TokaraStack` shows the introduction first if the owner hasn't seen it. */
export const openWallet = () =>
  navigate('TokaraStack', {
    tokara: tokaraRoundedDown(UserContext.get().profileDetails.points),
    max_credits: 0,
    ttiTimeStart: getCurrentTime(),
  });
