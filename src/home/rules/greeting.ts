import { texts } from '@/home/texts';

/** The greeting for this hour. The morning starts at 4, because many shops open before sunrise. */
export const greetingAt = (hour: number) => {
  if (hour < 4 || hour >= 18) return texts.GOOD_EVENING;
  return hour < 12 ? texts.GOOD_MORNING : texts.GOOD_AFTERNOON;
};
