import { callHost } from '@/platform/host/nativeHost';

interface HostPreferences {
  is_key_account?: boolean;
  is_store_app_transition?: boolean;
  UserId?: string;
  store_id?: string;
  name?: string;
  unread_messages_count?: number;
}

type TabStates = Record<'products' | 'express' | 'messages' | 'services' | 'account', boolean>;
type ExpressService = { data: string };

/** Functions that open screens of the host app. Without a host app, those in `ownScreens` run instead. */
interface HostScreens {
  nativeServicesGotoDigitalTransactionStatusActivity: (
    answers: { transactionResponse: string | null; errorResponse: string | null },
    timing: Readonly<Record<string, string>>,
    purchase: Readonly<Record<string, unknown>>,
  ) => void;
  nativeNavigateToPUDOScanningActivity: (service: ExpressService) => void;
  nativeExpressNavigateToPUDODashboardActivity: (service: ExpressService) => void;
  nativeExpressNavigateToSelectPartnerActivity: (service: ExpressService) => void;
}

const ownScreens: Partial<HostScreens> = {};

/** Sets the screens that open in a build without a host app. */
export const replaceHostScreens = (screens: Partial<HostScreens>) => void Object.assign(ownScreens, screens);

const open =
  <Name extends keyof HostScreens>(name: Name) =>
  (...values: Parameters<HostScreens[Name]>) => {
    if (!callHost(name, ...values)) (ownScreens[name] as ((...values: unknown[]) => void) | undefined)?.(...values);
  };

/** The functions of the host app that this app calls. */
export const nativeBridge = {
  nativeSavePreferences: (preferences: HostPreferences) => callHost('nativeSavePreferences', preferences),
  nativeShowUnreadNotification: () => callHost('nativeShowUnreadNotification'),
  nativeSaveVeloraStatus: (status: { storeCreditStatusResponse: string }) => callHost('nativeSaveVeloraStatus', status),
  nativesaveBottomNavigationTabsStates: (tabs: TabStates) => callHost('nativesaveBottomNavigationTabsStates', tabs),
  /**
   * Asks the host app when it last updated the messages. `onTime` gets this time, or '' if the host app can't be asked.
   */
  nativeGetMessagesLastUpdatedAt: (onTime: (time: string) => void) => {
    if (!callHost('nativeGetMessagesLastUpdatedAt', onTime)) onTime('');
  },
  nativeServicesGotoDigitalTransactionStatusActivity: open('nativeServicesGotoDigitalTransactionStatusActivity'),
  nativeNavigateToPUDOScanningActivity: open('nativeNavigateToPUDOScanningActivity'),
  nativeExpressNavigateToPUDODashboardActivity: open('nativeExpressNavigateToPUDODashboardActivity'),
  nativeExpressNavigateToSelectPartnerActivity: open('nativeExpressNavigateToSelectPartnerActivity'),
  nativeShowFBDialog: (link: string, text: string) => {
    if (callHost('nativeShowFBDialog', link, text)) return;
    import('@/platform/device/share').then(({ shareText }) => shareText(`${text}\n${link}`)).catch(() => {});
  },
};
