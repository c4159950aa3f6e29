import { useDeeplinkHandler } from './useDeeplinkHandler';
import { useTriggerInApplinkViaStore } from './useTriggerInApplinkViaStore';

/** Lives as long as the app does: a link that comes before the owner has signed in is followed right after. */
export const LinkListener = () => {
  useDeeplinkHandler();
  useTriggerInApplinkViaStore();
  return null;
};
