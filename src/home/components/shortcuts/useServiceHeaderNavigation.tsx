import { type ReactNode, useState } from 'react';
import { click_popup_button } from '@/analytics/events/popups';
import { navigateToBuyLandingPage } from '@/catalog/components/merchants/openMerchants';
import { popUpNames } from '@/contract/names/analyticsNames';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { StoreServiceStatuses } from '@/contract/records/profile';
import { envConfig } from '@/core/settings/envConfig';
import { read } from '@/core/state/store';
import { links } from '@/eservices/links';
import { isActive } from '@/profile/rules/storeStatus';
import { storeServiceStatusesSlice } from '@/profile/state/storeServiceStatusesSlice';
import { loadedWhenShown } from '@/ui/modals/loadedWhenShown';
import { sharedModals } from '@/ui/modals/sharedModals';
import { openTopUp } from '@/wallet/components/openTopUp';
import type { NotActivatedService } from './StoreNotActivatedModal';

const StoreNotActivatedModal = loadedWhenShown(() =>
  import('./StoreNotActivatedModal').then((modal) => modal.StoreNotActivatedModal),
);

/**
 * True if the store can use a service, or if the statuses haven't loaded yet. The screen of the service checks again.
 */
const isOpen = (service: keyof StoreServiceStatuses) => {
  const statuses = read(storeServiceStatusesSlice.selectors.storeServiceStatuses);
  return statuses.FMCG_COUNT === undefined || isActive(statuses[service]);
};

interface Options {
  screenName?: string;
  /** If true, a service that the store can't use opens a message instead of its screen. */
  checkIsEnabled?: boolean;
}

/** Functions that open the services. A component that calls them must also render `notActivatedModal`. */
export const useServiceHeaderNavigation = ({ screenName, checkIsEnabled = true }: Options = {}) => {
  const [refused, setRefused] = useState<NotActivatedService>();
  const close = () => setRefused(undefined);
  const closeComingSoon = () => {
    const parameters = {
      'Popup Name': popUpNames.ComingSoonModal,
      'Button Name': ButtonNames.CLOSE_COMINGSOON_MODAL,
      current_screen_name: screenName,
    };
    click_popup_button({ parameters });
    close();
  };

  const opener = (service: keyof StoreServiceStatuses, refusal: NotActivatedService, open: () => void) => () => {
    if (!checkIsEnabled || isOpen(service)) open();
    else setRefused(refusal);
  };
  const openLoad = opener('TELCO', { eServiceType: envConfig.DB_TELCO, category: 'TELCO' }, () =>
    links.navigateToTelco({}),
  );
  const openGames = opener('TELCO', { eServiceType: envConfig.DB_TELCO, category: 'GAMING' }, () =>
    links.navigateToGamingPins({}),
  );

  // For cash-in, the message only says "coming soon". The store can use the other services after its first order has
  // arrived, so their message has a button for ordering.
  const isOnItsWay = refused?.eServiceType === envConfig.DB_WALLETS;
  const notActivatedModal: ReactNode = isOnItsWay ? (
    <sharedModals.ComingSoonModal visible onCloseModal={closeComingSoon} />
  ) : refused ? (
    <StoreNotActivatedModal
      data={refused}
      handleMainButton={() => {
        close();
        navigateToBuyLandingPage();
      }}
      handleSecondaryButton={close}
      handleCloseButton={close}
    />
  ) : null;

  return {
    navigateToTelco: (type: string = envConfig.DB_TELCO) => (type === envConfig.DB_TELCO ? openLoad : openGames)(),
    navigateToBillPayments: opener('TELCO', { eServiceType: envConfig.DB_BILLERS }, () => links.navigateToBillers({})),
    navigateToWallets: opener('WALLETS', { eServiceType: envConfig.DB_WALLETS }, () => links.navigateToWallets({})),
    navigateToTokaraTopUp: openTopUp,
    notActivatedModal,
  };
};
