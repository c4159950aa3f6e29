import { expenseCategories as categories } from '@/contract/cashManager';
import { createTexts } from '@/core/texts';

const names: Readonly<Record<string, string>> = createTexts({
  [categories.OTHER_SUPPLIERS]: ['Ibang supplier', 'Other suppliers'],
  [categories.HOUSEHOLD_NEEDS]: ['Gamit sa bahay', 'Household needs'],
  [categories.BILLS_MAINTENANCE]: ['Bills at pagpapaayos', 'Bills and maintenance'],
  [categories.UPCOMING_BILLS]: ['Mga darating na bill', 'Upcoming bills'],
  [categories.OTHER]: ['Iba pa', 'Other'],
});

/** The name that the app shows for a stored category. */
export const categoryName = (stored: string) => names[stored] ?? stored;
