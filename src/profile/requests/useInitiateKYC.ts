import { storageKeys } from '@/contract/names/storageKeys';
import { restPaths } from '@/contract/paths/restPaths';
import { keyValueStore } from '@/core/keyValueStore';
import { followLink, markPlace, navigate } from '@/core/navigation';
import { getAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { operatingSystem } from '@/platform/device/device';
import { areCookiesKept } from '@/platform/storage/cookies';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import { Toast } from '@/ui/overlays/Toast';

const { GET_ACCESS_KYC, VERIFICATION } = restPaths.KYC;

const tellFailure = (reason: string) => Toast({ message: `KYC Error: ${reason}` });

/** Opens the identity service's page. The access token and the session tell the service who the owner is. */
const openVerification = (session?: string) =>
  navigate('OpenHyperLinkInApp', {
    urlToNavigate: `${envConfig.KYC_BASE_V2}${VERIFICATION}?token=${encodeURIComponent(getAccessToken())}`,
    showHeader: operatingSystem !== envConfig.ANDROID_OS,
    webViewStyles: {},
    httpHeader: { ...envConfig.KYC_WEB_VIEW_HEADER, ...(session && { Cookie: session }) },
    headerText: '',
    incognito: true,
    sharedCookiesEnabled: true,
    takesPhotos: true,
  });

/** Starts the check of the owner's identity. */
export const useInitiateKYC = () => {
  const { postData } = useRestAPIs<unknown, { goOn: ReturnType<typeof markPlace> }>({
    onCompleted: (answer, { goOn }, headers) => {
      if (areCookiesKept && answer.success) return goOn(openVerification);
      const cookie = headers['set-cookie'];
      if (!cookie) return tellFailure('No Cookie');
      const [session] = cookie.split(';');
      if (session) goOn(() => openVerification(session));
      else Toast({ message: 'No Session generated' });
    },
    onFailed: ({ text }) => tellFailure(text),
  });

  const onInitiateKYC = () => {
    const data = { phone_number: keyValueStore.get(storageKeys.CONTACT_NO) };
    const otherData = { goOn: followLink(markPlace) };
    postData({ baseURL: envConfig.KYC_API_BASE_URL, path: GET_ACCESS_KYC, data, otherData });
  };
  return { onInitiateKYC };
};
