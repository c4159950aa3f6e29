import { texts } from '@/home/texts';

/** The greeting of the hour, which shops say from before sunrise until late. */
export const greetingAt = (hour: number) => {
  if (hour < 4 || hour >= 18) return texts.GOOD_EVENING;
  return hour < 12 ? texts.GOOD_MORNING : texts.GOOD_AFTERNOON;
};
