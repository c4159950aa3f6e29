import { restPaths } from '@/contract/paths/restPaths';
import type { ShortLink } from '@/contract/records/shortLink';
import { envConfig } from '@/core/settings/envConfig';
import { answered } from '@/services/requests/requestFailure';
import { sendSignedIn } from '@/services/requests/sendSignedIn';

/** Makes a short link with a title and a picture, for sharing in other apps. Throws if the link can't be made. */
export const createShortLink = async (link: ShortLink): Promise<string> => {
  const { data } = await sendSignedIn<{ url?: string }>({
    requestType: 'POST',
    baseURL: envConfig.SHORT_LINKS_BASE_URL,
    path: restPaths.SHORT_LINKS.POST_LINK,
    params: link,
  });
  return answered(data?.url || undefined);
};
