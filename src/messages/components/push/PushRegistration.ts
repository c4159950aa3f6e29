import { useEffect } from 'react';
import { toMoEngage } from '@/analytics/destinations/moEngage';
import { isOwnLink, redirect } from '@/core/links';
import { passPushToken, registerPushToken } from '@/messages/requests/pushToken';
import { saveDeviceToken } from '@/messages/requests/saveDeviceToken';
import { openLink } from '@/platform/links/openLink';
import { onPushToken } from '@/platform/messages/push';
import { analyticsServices, type CampaignPayload } from '@/platform/vendors/analyticsServices';

const useRegisterPushToken = () =>
  useEffect(() => {
    registerPushToken();
    return onPushToken((token) => {
      if (!token) return;
      saveDeviceToken(token);
      passPushToken(token);
    });
  }, []);

const { moEngage } = analyticsServices;

const follow = ({ action }: CampaignPayload) => {
  const { actionType, navigationType, navigationUrl: link } = action ?? {};
  if (actionType !== 'navigation' || navigationType !== 'deep_linking' || !link) return;
  // Links to Zentaro's own pages open in the app, and all other links in a browser.
  if (isOwnLink(link) || link.includes('zentaro')) redirect({ redirect_to: link });
  else openLink(link);
};

const useStartInApp = () =>
  useEffect(() => {
    toMoEngage(moEngage.showInApp);
  }, []);

/** The marketing service keeps its listeners until the app ends, so add them only once. */
let isListening = false;

const useInAppActionListener = () =>
  useEffect(() => {
    if (isListening) return;
    isListening = true;
    moEngage.setEventListener('inAppCampaignClicked', follow);
    moEngage.setEventListener('inAppCampaignCustomAction', follow);
  }, []);

/** Makes sure that a signed-in owner gets push messages and campaigns. */
export const PushRegistration = () => {
  useStartInApp();
  useInAppActionListener();
  useRegisterPushToken();
  return null;
};
