import { GET_BIG_PROFILE } from '@/auth/requests/authGraphqlDocuments';
import type { ProfileRecord } from '@/contract/records/profile';
import { saveStoreProfile } from '@/profile/rules/storedStore';
import { runOperation } from '@/services/requests/runOperation';

/**
 * Loads the store's profile again and saves it on the phone, as a sign-in does. If that fails, the saved profile stays.
 */
export const reloadStoreProfile = async () => {
  try {
    const { response } = await runOperation<{ response?: ProfileRecord | null }>({
      query: GET_BIG_PROFILE,
      location: 'GET_BIG_PROFILE',
    });
    const profile = response?.store?.store_profile;
    if (profile) saveStoreProfile(profile);
  } catch {
    // The request has already reported the error.
  }
};
