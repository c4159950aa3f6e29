import { attempt } from '@/analytics/attempt';
import { type FacebookEvent, fbStandardEvents, postFbEvent } from '@/analytics/destinations/facebook';
import { type EventName, eventNames } from '@/analytics/eventNames';
import { leanplumTrackEvent } from '@/analytics/sendEvent';

/** What most senders take. The event carries the parameters as they are, names included. */
export interface EventCall {
  parameters?: object;
}

export const send = (event: EventName, parameters: object, facebookEvent?: FacebookEvent) => {
  leanplumTrackEvent({ eventName: eventNames[event], parameters });
  if (facebookEvent) postFbEvent(fbStandardEvents[facebookEvent], parameters);
};

/** A sender for one event, which Facebook may receive once more under a name of its own. */
export const sender =
  (event: EventName, facebookEvent?: FacebookEvent) =>
  ({ parameters = {} }: EventCall = {}) =>
    send(event, parameters, facebookEvent);

/** A record that can't be built loses its event, never the work of the screen that sends it. */
export const quietly =
  <Fields extends unknown[]>(sendEvent: (...fields: Fields) => void) =>
  (...fields: Fields) => {
    attempt(() => sendEvent(...fields));
  };

/**
 * The form in which screens hold some senders: a hook that gives the sender under a name of its own. It is the same
 * one at every render, so effects may depend on it.
 */
export const triggerHook = <Name extends string, Fields extends unknown[]>(
  trigger: Name,
  sendEvent: (...fields: Fields) => void,
) => {
  const held = { [trigger]: quietly(sendEvent) } as Readonly<Record<Name, (...fields: Fields) => void>>;
  return () => held;
};
