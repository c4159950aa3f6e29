import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { navigate } from '@/core/navigation';

export const openNewExpense = (current_screen_name: string) => {
  click_button({ parameters: { 'Button Name': ButtonNames.CashManager.ADD_EXPENSE, current_screen_name } });
  navigate('CashManagerExpenseForm', { formType: 'add' });
};
