import { useDeeplinkHandler } from './useDeeplinkHandler';
import { useTriggerInApplinkViaStore } from './useTriggerInApplinkViaStore';

/** Listens for links even before the sign-in. The app follows such a link right after the sign-in. */
export const LinkListener = () => {
  useDeeplinkHandler();
  useTriggerInApplinkViaStore();
  return null;
};
