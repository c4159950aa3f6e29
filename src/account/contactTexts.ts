import { createTexts } from '@/core/texts';

/** Texts for owners who want to call the hotline. */
export const contactTexts = createTexts({
  CONTACT_US: ['Tawagan kami', 'Call us'],
  WE_WILL_HELP: ['Tutulungan ka namin.', 'We’ll help you.'],
  MONDAY_TO_SATURDAY: ['Lunes hanggang Sabado', 'Monday to Saturday'],
  EIGHT_AM_TO_SEVEN_PM: ['8 AM hanggang 7 PM', '8 AM to 7 PM'],
});
