import { createTexts } from '@/core/texts';

export const texts = createTexts({
  ALL_ACTIVITIES: ['Lahat ng activities', 'All activities'],
});
