import { attempt } from '@/analytics/attempt';
import type { Parameters } from '@/analytics/parameters';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { analyticsServices } from '@/platform/vendors/analyticsServices';

const { smartech } = analyticsServices;

interface SmartechEvent {
  eventName: string;
  googleAnalyticsParameters?: Parameters;
}

export const hanselLogEvent = ({ eventName, googleAnalyticsParameters = {} }: SmartechEvent) =>
  attempt(() => smartech.trackEvent(eventName, googleAnalyticsParameters));

export const hanselPutAttribute = (attributes: Parameters) => smartech.updateProfile(attributes);

export const smartechLogin = () =>
  attempt(() => {
    const accountId = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
    if (accountId) smartech.login(String(accountId));
  });

export const smartechClearUserIdentity = () => attempt(() => smartech.logoutAndClearIdentity());

interface Entry {
  listName?: string;
  listType?: string;
  index?: string | number;
}

/** The id of one entry in a list. The marketing service uses it to find the entry. @public */
export const generateDynamicViewTestID = ({ listName = '', listType = '', index = '' }: Entry = {}) =>
  [listName, listType, index].join('#');
