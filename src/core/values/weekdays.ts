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

/** The first one is Monday. */
export const weekdays: readonly string[] = Object.values(names);

/** The owner's word for a weekday that a service names in English. */
export const weekdayName = (day: string) => names[day.toUpperCase() as keyof typeof names] ?? day;
