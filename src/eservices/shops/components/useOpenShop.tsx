import { useState } from 'react';
import { click_popup_button, view_popup } from '@/analytics/events/popups';
import { generateDisplayAvailableMerchantsTTIParams } from '@/analytics/timedParts';
import { callTTIEvent, getCurrentTime } from '@/analytics/timing';
import { popUpNames } from '@/contract/names/analyticsNames';
import { screenNames } from '@/contract/names/screenNames';
import type { OnlineShop } from '@/contract/records/eServiceProvider';
import type { Numeric } from '@/contract/records/values';
import { eServiceTypes } from '@/contract/settings';
import { type ModalStatus, nothingToTell } from '@/core/eServices/serviceStatus';
import { EServiceMerchantStatusModal } from '@/eservices/components/EServiceMerchantStatusModal';
import { shopStanding } from '@/eservices/rules/providerTap';
import { shopTexts as texts } from '@/eservices/shops/texts';
import { openLink } from '@/platform/links/openLink';
import { Toast } from '@/ui/overlays/Toast';

const eServiceType = eServiceTypes.DB_MERCHANTS;
const screenName = screenNames.OnlineShoppingMerchants;

interface Door {
  /** Missing if the shop isn't listed. It then counts as offline. */
  shop?: OnlineShop;
  link?: string;
  /** The id of the shop, or of the product that the owner pressed to open the shop. */
  id: Numeric;
  /** The shop's name in events. */
  name?: string;
  /** Runs when the shop opens, so that the screen can report it. */
  onOpen?: () => void;
}

/** Opens an online shop, or shows why the store can't use it. The screen has to draw `notices`. */
export const useOpenShop = () => {
  const [modalStatus, setModalStatus] = useState(nothingToTell);
  const tell = (popup_name: string, part: Partial<ModalStatus>) => {
    view_popup({ parameters: { popup_name, current_screen_name: screenName } });
    setModalStatus({ ...nothingToTell, ...part });
  };

  const openShop = async ({ shop, link = '', id, name = shop?.simple_name || shop?.name || '', onOpen }: Door) => {
    const startTime = getCurrentTime();
    const report = (success: boolean) =>
      callTTIEvent({
        current_screen_name: name,
        provider: name,
        merchantId: String(id),
        startTime,
        success,
        ...generateDisplayAvailableMerchantsTTIParams({ eServiceType, isOnlineShopping: true }),
        previousScreenName: screenName,
      });
    const standing = shop ? shopStanding(shop) : 'offline';
    if (standing === 'sale') {
      onOpen?.();
      const isOpen = link !== '' && (await openLink(link));
      report(isOpen);
      if (!isOpen) Toast({ message: texts.NO_SUPPORTED_APPS });
      return;
    }
    report(false);
    if (standing === 'notActivated') tell(popUpNames.ServiceItemNotActivated, { NOT_ACTIVATED: name });
    else if (standing === 'blocked') tell(popUpNames.MerchantItemBlockedPopUp, { BLOCKED: true });
    else tell(popUpNames.NetworkOfflinePopUp, { OFFLINE: true });
  };

  const notices = (
    <EServiceMerchantStatusModal
      eServiceType={eServiceType}
      screenName={screenName}
      modalStatus={modalStatus}
      setModalActiveStatus={(part) => setModalStatus((before) => ({ ...before, ...part }))}
    />
  );
  return { openShop, notices };
};

/** Reports a press in the sheet of a product. */
export const reportSheetPress = (popup_name: string, popup_button_type: string, rebate: Numeric | null = null) =>
  click_popup_button({ parameters: { popup_name, popup_button_type, rebate, current_screen_name: screenName } });
