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
  // The maker's pages open in the app, all others outside.
  if (isOwnLink(link) || link.includes('zentaro')) redirect({ redirect_to: link });
  else openLink(link);
};

const useStartInApp = () =>
  useEffect(() => {
    toMoEngage(moEngage.showInApp);
  }, []);

/** The marketing service keeps its listeners for the life of the app. */
let isListening = false;

const useInAppActionListener = () =>
  useEffect(() => {
    if (isListening) return;
    isListening = true;
    moEngage.setEventListener('inAppCampaignClicked', follow);
    moEngage.setEventListener('inAppCampaignCustomAction', follow);
  }, []);

/** Lets messages and campaigns reach a signed-in owner. */
export const PushRegistration = () => {
  useStartInApp();
  useInAppActionListener();
  useRegisterPushToken();
  return null;
};
