import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

/** Reports a press on the phone's back button, and then leaves the screen. */
export const useLeaveByBack = (current_screen_name: string, leave: () => void) =>
  useBackHandler({
    onPressBack: () => {
      click_button({ parameters: { 'Button Name': ButtonNames.BACK_BUTTON, current_screen_name } });
      leave();
    },
  });
