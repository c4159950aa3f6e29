import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';

type ReturnButton = keyof typeof ButtonNames.Consignment;

export const reportReturnClick = (current_screen_name: string, button: ReturnButton) =>
  click_button({ parameters: { current_screen_name, button_name: ButtonNames.Consignment[button] } });
