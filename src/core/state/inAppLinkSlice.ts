import type { LinkParameter } from '@/contract/names/linkCommands';
import { stateSlice } from './stateSlice';

/** A link command that waits until the signed-in app can run it. */
export interface RedirectionRule extends Partial<Record<LinkParameter, string>> {
  /** "pns": a push message or the host app. "app_link": a link of the app's own domain. */
  from?: string;
  /** The command, as a key of `linkCommands`. */
  title?: string;
}

export const inAppLinkSlice = stateSlice('inAppLink', { redirectionRule: {} as RedirectionRule }, (merge) => ({
  inAppLinkHolder: merge,
}));

export const { inAppLinkHolder } = inAppLinkSlice.actions;
