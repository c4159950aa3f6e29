import { envConfig } from '@/core/settings/envConfig';
import { useLoadedRest } from '@/services/requests/useLoaded';

/** The Messenger user who is linked to the store. Without a linked user, all fields are missing. */
export interface MessengerAccount {
  first_name?: string;
  fbid?: string;
  chat_link?: string;
}

const baseURL = envConfig.FBM_API_BASE_URL;

/** Loads the Messenger user who is linked to the store. Set `referral` if the owner comes from the support chat. */
export const useGetFBAccountDetails = ({ referral }: { referral: boolean }) =>
  useLoadedRest<MessengerAccount>({ baseURL, path: referral ? 'account/referral' : 'account/' });

export const linkRequest = (referral_id: string) => ({ baseURL, path: 'account/', data: { referral_id } });
