import { click_button } from '@/analytics/events/popups';
import { getCurrentTime, setTTIStartTime } from '@/analytics/timing';
import { getShieldDeviceIntelligence } from '@/auth/requests/shieldDeviceIntelligence';
import { ACTIVITY_CATEGORY_CAMELCASE_NAMES as categories } from '@/contract/activities';
import { states } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { markPlace, navigate } from '@/core/navigation';
import { getBearerAccessToken } from '@/core/session/tokens';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { navigateToCategorizedActivityList } from '@/orders/components/navigateToCategorizedActivityList';

const fromScreen = screenNames.AccountActivity;

/**
 * Reports the press a second time, with the parameter `Button Name`. `AccountOption` has already reported it with
 * `button_name`.
 */
export const reportPress = (title: string) =>
  click_button({ parameters: { 'Button Name': title, current_screen_name: fromScreen } });

/** The parameters that every row passes to its screen. */
export const arrival = () => ({ previousScreenName: fromScreen, ttiTimeStart: getCurrentTime() });

export const openOrders = () => {
  setTTIStartTime({ key: storageKeys.TTI_START_ACCOUNT_ORDERS_ACTIVITY });
  const from = states.ORDER_FROM_MORE;
  navigateToCategorizedActivityList({ activityCategoryName: categories.myOrders, isGoBack: true, from });
};

const openActivities = (activityCategoryName: string, from = '', filterIndex?: number) =>
  navigateToCategorizedActivityList({ activityCategoryName, isGoBack: true, from, filterIndex });

/**
 * For the row "Cancel my order". Opens only the orders that have just been placed, because the owner can still cancel
 * them.
 */
export const openPlacedOrders = () => openActivities(categories.myOrders, '', 1);
export const openServicePayments = () => openActivities(categories.myDUridu, states.KALYO_FROM_MORE);
export const openLedraActivities = () => openActivities(categories.myLedra, states.LEDRA_FROM_MORE);
export const openCoinHistory = () => navigate('TokaraStack', { screen: 'TokaraHistory', params: arrival() });
export const openCoinActivities = () =>
  isNuro() ? openCoinHistory() : openActivities(categories.myTokara, states.WALLET_FROM_MORE);

/**
 * Opens the merchandising web page. The request for the page contains the owner's access token and data about the
 * phone.
 */
export const openMerchandising = () => {
  const open = () =>
    navigate('OpenHyperLinkInApp', {
      urlToNavigate: envConfig.MERCHANDISING_URL,
      showHeader: true,
      httpHeader: {
        ...envConfig.ZENTARO_APP_HTTP_HEADERS,
        app: envConfig.app,
        'x-device-intelligence': String(keyValueStore.get(storageKeys.DEVICE_INTELLIGENCE)),
        authorization: getBearerAccessToken(),
        'x-zentaro-version-code': String(envConfig.BUNDLE_BUILD_CODE),
      },
    });
  if (keyValueStore.get(storageKeys.DEVICE_INTELLIGENCE)) open();
  else {
    const goOn = markPlace();
    getShieldDeviceIntelligence({ onShieldDataReceived: () => goOn(open) });
  }
};
