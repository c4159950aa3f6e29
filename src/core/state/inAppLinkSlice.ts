import { stateSlice } from '@/core/stateSlice';

/** A link command that waits until the signed-in app can run it. */
export interface RedirectionRule {
  from?: string;
  title?: string;
  id?: string;
  query?: string;
  merchant_id?: string;
}

export const inAppLinkSlice = stateSlice('inAppLink', { redirectionRule: {} as RedirectionRule }, (merge) => ({
  inAppLinkHolder: merge,
}));

export const { inAppLinkHolder } = inAppLinkSlice.actions;
