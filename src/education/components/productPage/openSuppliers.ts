import { click_button } from '@/analytics/events/popups';
import { getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/names/buttonNames';
import { navigate } from '@/core/navigation';

/** Opens the list of suppliers that the owner can pay. */
export const openSuppliers = (current_screen_name: string) => {
  click_button({ parameters: { button_name: ButtonNames.VIEW_SUPPLIERS, current_screen_name } });
  navigate('BillersStack', { screen: 'PaySuppliersHome', params: { ttiTimeStart: getCurrentTime() } });
};
