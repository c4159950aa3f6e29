import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

/** Reports the phone's back button before the screen is left by it. */
export const useLeaveByBack = (current_screen_name: string, leave: () => void) =>
  useBackHandler({
    onPressBack: () => {
      click_button({ parameters: { 'Button Name': ButtonNames.BACK_BUTTON, current_screen_name } });
      leave();
    },
  });
