import { useDeeplinkHandler } from './useDeeplinkHandler';
import { useTriggerInApplinkViaStore } from './useTriggerInApplinkViaStore';

/** Runs as long as the app does, so that a link that comes before the sign-in is followed right after it. */
export const LinkListener = () => {
  useDeeplinkHandler();
  useTriggerInApplinkViaStore();
  return null;
};
