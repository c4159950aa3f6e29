import type { ProfileDetails } from '@/contract/records/profile';
import { sharedContext } from '@/core/state/sharedContext';

interface UserRecord {
  /** The profile of the signed-in store. Its field `points` holds the store's coins. */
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
