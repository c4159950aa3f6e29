import { click_button } from '@/analytics/events/popups';
import { screenHistory } from '@/analytics/screenHistory';
import { ButtonNames } from '@/contract/names/buttonNames';
import { TAB_NAMES, type TabName } from '@/contract/tabs';
import { AppConfigContext } from '@/core/appConfigContext';
import { useHostEvent } from '@/core/events';
import { getWallets } from '@/profile/requests/userData';
import { openTab } from './openTab';

const { ACCOUNT, EXPRESS, MANAGE, MESSAGES, PRODUCTS, SERVICES } = TAB_NAMES;

/** True if the host app may open this tab. */
const mayOpen = (tab: unknown): tab is TabName => {
  const { bottomTabs } = AppConfigContext.get().vantiroConfig;
  const isVisible = Object.values(bottomTabs).some(({ name, visible }) => name === tab && visible);
  return tab === ACCOUNT || tab === MANAGE || (isVisible && (tab === MESSAGES || tab === EXPRESS || tab === SERVICES));
};

/** Opens the tabs that the owner picks on the host app's own screens. */
export const useHostTabs = (open: (tab: TabName) => void) => {
  useHostEvent(3, ({ title, query }) => {
    if (title === PRODUCTS || title === ACCOUNT || (title === SERVICES && query === 'WALLETS')) getWallets();
    if (mayOpen(title)) open(title);
  });
  useHostEvent(12, ({ title }) => {
    if (title !== SERVICES) return;
    getWallets();
    click_button({
      parameters: {
        'Button Name': ButtonNames.SAVE_DETAILS_IN_POP,
        current_screen_name: screenHistory().currentScreen,
      },
    });
    // If the services tab is already open, this leads back to its first screen.
    openTab(title, false);
  });
};
