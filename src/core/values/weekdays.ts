import { createTexts } from '@/core/texts';

const names = createTexts({
  MONDAY: ['Lunes', 'Monday'],
  TUESDAY: ['Martes', 'Tuesday'],
  WEDNESDAY: ['Miyerkules', 'Wednesday'],
  THURSDAY: ['Huwebes', 'Thursday'],
  FRIDAY: ['Biyernes', 'Friday'],
  SATURDAY: ['Sabado', 'Saturday'],
  SUNDAY: ['Linggo', 'Sunday'],
});

/** The weekdays in the app's language, from Monday to Sunday. */
export const weekdays: readonly string[] = Object.values(names);

/** A weekday in the app's language. `day` is its English name, which the services send. */
export const weekdayName = (day: string) => names[day.toUpperCase() as keyof typeof names] ?? day;
