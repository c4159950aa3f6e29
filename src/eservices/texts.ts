import { createTexts } from '@/core/texts';

export const texts = createTexts({
  LEDRA_IF_BILLS_ACTIVATED: ['Pambayad ng load at bills', 'Pays for load and bills'],
  LEDRA_IF_BILLS_NOT_ACTIVATED: ['Pambayad ng load', 'Pays for load'],
});
