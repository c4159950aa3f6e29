import { attempt } from '@/analytics/attempt';
import { type FacebookEvent, fbStandardEvents, postFbEvent } from '@/analytics/destinations/facebook';
import { type EventName, eventNames } from '@/analytics/eventNames';
import { leanplumTrackEvent } from '@/analytics/sendEvent';

/** The argument of most senders. All fields of `parameters` are sent with the event, under the same names. */
export interface EventCall {
  parameters?: object;
}

export const send = (event: EventName, parameters: object, facebookEvent?: FacebookEvent) => {
  leanplumTrackEvent({ eventName: eventNames[event], parameters });
  if (facebookEvent) postFbEvent(fbStandardEvents[facebookEvent], parameters);
};

/** Makes a sender for one event. If `facebookEvent` is given, Facebook also gets the event, under that name. */
export const sender =
  (event: EventName, facebookEvent?: FacebookEvent) =>
  ({ parameters = {} }: EventCall = {}) =>
    send(event, parameters, facebookEvent);

/**
 * Returns a function that calls `sendEvent` and never throws an error. So the screen goes on working even if the event
 * can't be sent.
 */
export const withoutThrowing =
  <Fields extends unknown[]>(sendEvent: (...fields: Fields) => void) =>
  (...fields: Fields) => {
    attempt(() => sendEvent(...fields));
  };

/**
 * Makes a hook that returns an object with one function. This function sends the event. The argument `trigger` gives
 * the function its name. The object is the same at every render, so effects may depend on it.
 */
export const triggerHook = <Name extends string, Fields extends unknown[]>(
  trigger: Name,
  sendEvent: (...fields: Fields) => void,
) => {
  const held = { [trigger]: withoutThrowing(sendEvent) } as Readonly<Record<Name, (...fields: Fields) => void>>;
  return () => held;
};
