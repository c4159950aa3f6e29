import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { deviceBrand, deviceModel, operatingSystem } from '@/platform/device/device';
import { analyticsServices } from '@/platform/vendors/analyticsServices';
import { attempt } from './attempt';
import { secondsNow } from './clock';
import { logBranchEvent } from './destinations/branch';
import { postFbEvent } from './destinations/facebook';
import { logEvent } from './destinations/firebaseAnalytics';
import { moEngageTrackEvent } from './destinations/moEngage';
import { hanselLogEvent } from './destinations/smartech';
import { GA_EVENTS_TO_SEND_DEEPLINK_DATA } from './eventLists';
import { asTexts, withoutBlanks, withoutSecrets } from './parameters';

const deepLinkData = (eventName: string) =>
  GA_EVENTS_TO_SEND_DEEPLINK_DATA.has(eventName)
    ? withoutSecrets(keyValueStore.getJSONObject(storageKeys.DEEPLINK_DATA))
    : {};

interface AnalyticsEvent {
  eventName?: string;
  parameters?: object;
}

/**
 * Despite its name, this function sends an event to every analytics service that takes it. If a service fails, the
 * other services and the screen still work.
 */
export const leanplumTrackEvent = ({ eventName = 'not_available', parameters = {} }: AnalyticsEvent) => {
  attempt(() => {
    const device = {
      device_id: keyValueStore.get(storageKeys.DEVICE_ID),
      zt_user_name: keyValueStore.get(storageKeys.USER_NAME),
      device_type: `${deviceBrand} ${deviceModel}`,
    };
    const enriched = { ...withoutSecrets(parameters), ...device };
    const accountId = keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID);
    const storeId = keyValueStore.get(storageKeys.FMCG_STORE_ID);
    const timestamp = String(secondsNow());
    // Anyone can write a link with wrong data, so the fields below `deepLinkData` replace its fields.
    const googleAnalyticsParameters = {
      ...withoutBlanks({ ...enriched, ...deepLinkData(eventName) }),
      ...device,
      User_Id: accountId,
      Store_Id: storeId,
      device_os: operatingSystem,
      Timestamp: timestamp,
    };

    attempt(() =>
      moEngageTrackEvent(eventName, {
        ...asTexts(enriched),
        'User Id': String(accountId),
        'Store Id': String(storeId),
        Timestamp: timestamp,
        is_updates: String(keyValueStore.get(storageKeys.IS_UPDATES)),
        device_os: operatingSystem,
      }),
    );
    attempt(() => analyticsServices.fullStory.event(eventName, enriched));
    attempt(() => logEvent(eventName, googleAnalyticsParameters));
    postFbEvent(eventName, enriched);
    hanselLogEvent({ eventName, googleAnalyticsParameters });
    attempt(() => logBranchEvent(eventName, googleAnalyticsParameters));
  });
};
