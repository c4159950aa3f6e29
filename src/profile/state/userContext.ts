import type { ProfileDetails } from '@/contract/records/profile';
import { sharedContext } from '@/core/state/sharedContext';

interface UserRecord {
  /** The signed-in store. `points` are its coins. */
  profileDetails: Partial<ProfileDetails>;
  /** True until the first request for the profile has ended. */
  fetchingProfile: boolean;
  getProfileLoading: boolean;
}

export const UserContext = sharedContext<UserRecord>({
  profileDetails: {},
  fetchingProfile: true,
  getProfileLoading: false,
});
